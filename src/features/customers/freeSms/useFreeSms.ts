import { useState } from 'react';
import { getSOAErrorText, mayHaveBeenDone } from '@/core/api/failures';
import * as freeSmsApi from '@/core/api/freeSmsApi';
import type { CustomerRecord } from '@/core/api/types/customers';
import type { FreeSmsSendResult } from '@/core/api/types/freeSms';
import { errorToast } from '@/core/helpers/errorToast';
import { signal, useSignal } from '@/core/helpers/signal';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useRequest } from '@/core/hooks/useRequest';
import { useToday } from '@/core/hooks/useToday';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import { oneWrite, useRunningWrite } from '@/core/session/oneWrite';
import { watchSession } from '@/core/session/watchSession';
import { useMain } from '@/core/state/hooks';
import { showToast } from '@/platform/toast';
import { useText } from '@/ui/useText';
import { SCHEDULED } from './SmsScheduledDialog';

type CustomerId = CustomerRecord['id'];

interface Sending {
  /** The shop and the template. */
  what: string;
  contactIds: CustomerId[];
  /** How many free SMS remained before this sending. NaN if that wasn't known. */
  leftBefore: number;
  day: string;
}

const WRITE = 'free SMS';

/** Told of SMS that were sent, or may have been. */
const sendingEnded = signal<Pick<Sending, 'what' | 'contactIds'>>();

/**
 * The last sending of each template, if it got no answer. They outlast the page, or who opens it again would send the SMS
 * a second time.
 */
const unsure = new Map<string, Sending>();
/**
 * The customers of each template and day who have got such an SMS, or may have, but weren't chosen when that turned out.
 * The retailer learns it when they are chosen again. The next day's SMS are new ones.
 */
const untold = new Map<string, CustomerId[]>();

const currentDay = () => new Date().toDateString();

function logSent(result?: Partial<FreeSmsSendResult> | null) {
  logEvent(engagementEvents.SMS_SENT, {
    screen: 'Free SMS',
    templateId: result?.templateId,
    templateText: result?.smsText,
    customer: result?.smsSentCustomerCount,
    'remaining sms': result?.ramainingSmsCount,
    medium: 'Send Free SMS',
  });
}

/** The customers chosen for a free SMS, at most as many as remain for today, and the request that sends it. */
export function useFreeSms(selectedTemplateId: string) {
  const text = useText();
  const tellFailure = useFailureToast(text('SEND_FREE_SMS'), { inEachShop: true });
  const what = useMain((main) => [main.profile?.code, selectedTemplateId].join());
  const [{ isSameShop, isSameRetailer }] = useState(watchSession);
  const { running, runAlone } = useOneAtATime<'send'>();
  const [selection, setSelection] = useState<CustomerId[]>([]);
  const [isScheduled, setIsScheduled] = useState(false);
  const isBusy = useRunningWrite(WRITE) !== null;
  const isOpen = useIsOpen();
  /** Null until the server has told the number; 0 means that none remain. */
  const [remaining, setRemaining] = useState<number | null>(null);
  const today = useToday().toDateString();
  const [day, setDay] = useState(today);
  // The number begins anew each day.
  if (day !== today) {
    setDay(today);
    setRemaining(null);
  }
  const { state, retry } = useRequest({
    query: today,
    load: (_, signal) => freeSmsApi.getTemplates({}, signal),
    onLoaded: ({ remainingFreeSmsCount }) => setRemaining((known) => known ?? remainingFreeSmsCount ?? null),
  });

  // Also for who has left the page and chosen them again: the next press would send them the SMS a second time.
  useSignal(sendingEnded, (sending) => {
    if (sending.what !== what) return;
    setSelection((chosen) => chosen.filter((id) => !sending.contactIds.includes(id)));
  });

  /** Until the number of remaining SMS is known, the server decides. On a slow line nobody waits for it. */
  function areLeft(count: number, refusal: (left: number) => string) {
    if (remaining === null && state.kind === 'failed') retry();
    if (remaining === null || count <= remaining) return true;
    errorToast(remaining > 0 ? refusal(remaining) : text('NO_SMS_REMAINING_FOR_TODAY'), false);
    return false;
  }

  const tellMost = (left: number) => `You can only select ${left} contacts`;

  function choose(isSelected: boolean, { id }: CustomerRecord) {
    if (running) return;
    const others = selection.filter((each) => each !== id);
    if (!isSelected) setSelection(others);
    else if (areLeft(others.length + 1, (left) => `Remaining SMS for today are only ${left}`))
      setSelection([...others, id]);
  }

  /** Customers whom the list doesn't show, for example during a search, stay selected. */
  function selectAll(customers: CustomerRecord[]) {
    const wanted = [...new Set([...selection, ...customers.map(({ id }) => id)])];
    if (areLeft(wanted.length, tellMost)) setSelection(wanted);
  }

  /** Looks whether an SMS was sent although the server's answer got lost. */
  async function look({ contactIds, leftBefore, day }: Sending) {
    // The retailer has gone to their other shop, of which the number would be.
    if (!isSameShop()) return 'no answer';
    const answer = await freeSmsApi.getTemplates();
    const left = answer.ok ? answer.data.remainingFreeSmsCount : null;
    if (!answer.ok || left == null) return 'no answer';
    setRemaining(left);
    // The number begins anew each day.
    if (day !== currentDay()) return 'not known';
    if (left === leftBefore) return 'not sent';
    // Another phone of the shop has sent SMS too.
    if (left !== leftBefore - contactIds.length) return 'not known';
    const template = answer.data.data?.find(({ id }) => String(id) === selectedTemplateId);
    logSent({
      templateId: template?.id,
      smsText: template?.smsText ?? undefined,
      smsSentCustomerCount: contactIds.length,
      ramainingSmsCount: left,
    });
    return 'sent';
  }

  function confirm(sending: Sending) {
    unsure.delete(what);
    sendingEnded.tell(sending);
    setIsScheduled(true);
    if (!isOpen.current) showToast(SCHEDULED);
  }

  function tellOpen(contactIds: CustomerId[]) {
    sendingEnded.tell({ what, contactIds });
    tellFailure(text('MESSAGE_MAY_BE_SENT'), false);
  }

  function leaveOpen({ contactIds }: Sending) {
    unsure.delete(what);
    tellOpen(contactIds);
  }

  async function sendTo(sending: Sending) {
    // The route parameter is a string; the server expects a template's id as a number.
    const id = Number(selectedTemplateId) || selectedTemplateId;
    const answer = await freeSmsApi.sendSms({ id, contactIds: sending.contactIds });
    // Also told in the retailer's other shop, or they would come back and send the SMS a second time.
    if (!isSameRetailer()) return;
    if (answer.ok) {
      logSent(answer.data?.data);
      return confirm(sending);
    }
    const isUnsure = mayHaveBeenDone(answer.failure);
    if (isUnsure) unsure.set(what, sending);
    else unsure.delete(what);
    const outcome = isUnsure ? await look(sending) : 'not sent';
    if (outcome === 'sent') return confirm(sending);
    if (outcome === 'not known') return leaveOpen(sending);
    if (outcome === 'no answer') return tellFailure(text('MESSAGE_MAY_BE_SENT'), false);
    const message = getSOAErrorText(answer.failure);
    tellFailure(message, !message);
    if (isUnsure) return;
    // After a refusal: the shop's other phone may have sent SMS since the number was loaded.
    setRemaining(null);
    retry();
  }

  /** First checks whether an earlier SMS without an answer was sent, so that its contacts don't get it twice. */
  async function send() {
    const unchosen = (ids: CustomerId[] = []) => ids.filter((id) => !selection.includes(id));
    const ofToday = [what, currentDay()].join();
    const known = untold.get(ofToday) ?? [];
    untold.set(ofToday, unchosen(known));
    if (unchosen(known).length < known.length) return tellOpen(known);
    const earlier = unsure.get(what);
    if (!earlier && !areLeft(selection.length, tellMost)) return;
    const outcome = earlier ? await look(earlier) : 'not sent';
    // After a switch of shop, the selection and the remaining number belong to the earlier one.
    if (!isSameShop()) return;
    if (outcome === 'no answer') return tellFailure();
    if (outcome !== 'not sent') untold.set(ofToday, [...known, ...unchosen(earlier?.contactIds)]);
    const isForOthers = !selection.some((id) => earlier?.contactIds.includes(id));
    if (!earlier || outcome === 'not sent' || (outcome === 'not known' && isForOthers))
      return sendTo({
        what,
        contactIds: selection,
        leftBefore: remaining ?? Number.NaN,
        day: currentDay(),
      });
    if (outcome === 'not known') return leaveOpen(earlier);

    const others = selection.filter((id) => !earlier.contactIds.includes(id));
    if (others.length === 0) return confirm(earlier);
    setSelection(others);
    await sendTo({
      ...earlier,
      contactIds: others,
      leftBefore: earlier.leftBefore - earlier.contactIds.length,
    });
  }

  return {
    remaining,
    selection,
    choose,
    selectAll,
    unselectAll: () => setSelection([]),
    isSending: running !== null,
    /** Whether SMS are being sent, perhaps by an earlier visit to the page. */
    isBusy,
    send: () => runAlone('send', () => oneWrite(WRITE, send)),
    isScheduled,
    hideScheduled: () => setIsScheduled(false),
  };
}
