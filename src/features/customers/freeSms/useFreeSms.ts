import { useState } from 'react';
import { getSOAErrorText, mayHaveBeenDone } from '@/core/api/failures';
import * as freeSmsApi from '@/core/api/freeSmsApi';
import type { CustomerRecord } from '@/core/api/types/customers';
import type { FreeSmsSendResult } from '@/core/api/types/freeSms';
import { errorToast } from '@/core/helpers/errorToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useRequest } from '@/core/hooks/useRequest';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import { useText } from '@/ui/useText';

type CustomerId = CustomerRecord['id'];

/** Who gets a free SMS, at most as many as remain for today, and the sending of it. */
export function useFreeSms(selectedTemplateId: string) {
  const text = useText();
  const { running, runAlone } = useOneAtATime<'count' | 'send'>();
  const [selection, setSelection] = useState<CustomerId[]>([]);
  const [isScheduled, setIsScheduled] = useState(false);
  /** Null while it is unknown, which is not the same as none. */
  const [remaining, setRemaining] = useState<number | null>(null);
  useRequest({
    load: (_, signal) => freeSmsApi.getTemplates({}, signal),
    onLoaded: ({ remainingFreeSmsCount }) => setRemaining((known) => known ?? remainingFreeSmsCount ?? null),
  });

  async function askRemaining() {
    const answer = await freeSmsApi.getTemplates();
    const count = answer.ok ? (answer.data.remainingFreeSmsCount ?? null) : null;
    if (count === null) errorToast();
    else setRemaining(count);
    return count;
  }

  async function select(wanted: CustomerId[], refusal: (left: number) => string) {
    const left = remaining ?? (await runAlone('count', askRemaining));
    if (left == null) return;
    if (left <= 0) errorToast(text('NO_SMS_REMAINING_FOR_TODAY'), false);
    else if (wanted.length > left) errorToast(refusal(left), false);
    else setSelection(wanted);
  }

  function choose(isSelected: boolean, { id }: CustomerRecord) {
    const others = selection.filter((each) => each !== id);
    if (isSelected) select([...others, id], (left) => `Remaining SMS for today are only ${left}`);
    else setSelection(others);
  }

  const selectAll = (customers: CustomerRecord[]) =>
    select(
      customers.map(({ id }) => id),
      (left) => `You can only select ${left} contacts`,
    );

  /** After a lost answer: the SMS have gone out when exactly so many fewer remain. */
  async function lookForSent(): Promise<Partial<FreeSmsSendResult> | null> {
    const answer = await freeSmsApi.getTemplates();
    const expected = (remaining ?? 0) - selection.length;
    if (!answer.ok || answer.data.remainingFreeSmsCount !== expected) return null;
    const template = answer.data.data?.find(({ id }) => String(id) === selectedTemplateId);
    return {
      templateId: template?.id,
      smsText: template?.smsText ?? undefined,
      smsSentCustomerCount: selection.length,
      ramainingSmsCount: expected,
    };
  }

  function confirm(result?: Partial<FreeSmsSendResult> | null) {
    logEvent(engagementEvents.SMS_SENT, {
      screen: 'Free SMS',
      templateId: result?.templateId,
      templateText: result?.smsText,
      customer: result?.smsSentCustomerCount,
      'remaining sms': result?.ramainingSmsCount,
      medium: 'Send Free SMS',
    });
    setSelection([]);
    setIsScheduled(true);
  }

  async function send() {
    // A route's parameter is a text; the server knows its templates by number.
    const id = Number(selectedTemplateId) || selectedTemplateId;
    const answer = await freeSmsApi.sendSms({ id, contactIds: selection });
    if (answer.ok) return confirm(answer.data?.data);
    const sent = mayHaveBeenDone(answer.failure) && (await lookForSent());
    if (sent) return confirm(sent);
    const message = getSOAErrorText(answer.failure);
    errorToast(message, !message);
  }

  return {
    remaining,
    selection,
    choose,
    selectAll,
    unselectAll: () => setSelection([]),
    isSending: running === 'send',
    send: () => runAlone('send', send),
    isScheduled,
    hideScheduled: () => setIsScheduled(false),
  };
}
