import { useState } from 'react';
import * as deliveryApi from '@/core/api/deliveryApi';
import type { Failure } from '@/core/api/http';
import * as orderApi from '@/core/api/orderApi';
import type { Order, OrderDeliveryBody } from '@/core/api/types/orders';
import { errorToast } from '@/core/helpers/errorToast';
import { useOnFocus } from '@/core/hooks/focus';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useDispatch } from '@/core/state/hooks';
import { earnCoins, rewardEventCodes } from '@/core/state/rewards';
import { showToast } from '@/platform/toast';
import { useText } from '@/ui/useText';
import { isTaken } from '../bonus/orderTaken';
import { rejectOrder } from '../cancel/rejectOrder';
import { acceptOrder, changeOrder, type OrderAnswer } from '../changeOrder';
import { changesOf, modificationOf, type OrderDraft, replacedProductsId } from '../lines/orderLines';
import { isPartnerSought, nextStep } from '../orderStatus';
import { trackStep } from '../orderTracking';
import { showError } from '../showError';
import {
  asAnswered,
  draftIn,
  hasArrived,
  hasSameLines,
  type OrderDialog,
  type OrderWork,
  orderOf,
  withItemPicture,
  withLoaded,
} from './orderWork';
import { useStatusLock } from './useStatusLock';

export type OrderOperation = 'submitting' | 'cancelling' | 'self delivery' | 'keep searching';

const PARTNER_REQUESTS = {
  'self delivery': {
    body: { action: 'PATCH_ORDER_DELIVERED_BY', body: { isDeliveredByPartner: false } },
    isDone: (order) => order.deliveryDetails?.isDeliveredByPartner === false,
  },
  'keep searching': {
    body: { action: 'SCHEDULE_JOB_TO_ASSIGN_DELIVERY_PARTNER', body: {} },
    isDone: isPartnerSought,
  },
} satisfies Record<string, { body: OrderDeliveryBody; isDone: (order: Order) => boolean }>;

async function patchDelivery(orderId: number, body: OrderDeliveryBody): Promise<OrderAnswer> {
  const answer = await deliveryApi.order('PATCH', orderId, body);
  return answer.ok ? { ...answer, data: { data: orderOf(answer.data) } } : answer;
}

/** One order: what the server has, what the retailer changed, and everything that can be done with it. */
export function useOrderDetails(orderId: number, isJustGrabbed = false) {
  const text = useText();
  const dispatch = useDispatch();
  const loads = useLatestRequest();
  const { running, runAlone } = useOneAtATime<OrderOperation>();
  const [work, setWork] = useState<OrderWork | null>(null);
  const [loading, setLoading] = useState<'loading' | 'refreshing' | 'failed' | 'ready'>('loading');
  const isNextDeliveryStateDisabled = useStatusLock(work?.order.status, isJustGrabbed);

  useOnFocus(handleLoad);

  function ask(hear: (answer: OrderAnswer) => void) {
    loads.ask((signal) => orderApi.orderDetails('GET', orderId, {}, signal), hear);
  }

  function handleLoad() {
    ask((answer) => {
      setLoading(answer.ok ? 'ready' : 'failed');
      if (answer.ok) take(answer.data.data);
      else showError(answer.failure, true);
    });
  }

  const take = (order: Order) => setWork((last) => withLoaded(last, order));

  /** A request may fail because the order changed on the server. */
  function checkOrder() {
    setLoading('ready');
    ask((answer) => {
      if (!answer.ok || !work) return;
      const order = answer.data.data;
      if (hasSameLines(work.order, order)) setWork((last) => last && { ...last, order });
      else take(order);
    });
  }

  function retry() {
    setLoading('loading');
    handleLoad();
  }

  function handleRefresh() {
    setLoading('refreshing');
    handleLoad();
  }

  /** Takes the order that an operation answered. Whatever was being loaded meanwhile is older. */
  function postUpdateOrder(order: Order, dialog: OrderDialog | null = null) {
    loads.cancel();
    setLoading('ready');
    setWork((last) => ({ order: asAnswered(last, order), edits: null, dialog }));
  }

  function openDialog(dialog: OrderDialog) {
    setWork((last) => last && { ...last, dialog });
  }

  function closeDialog() {
    setWork((last) => last && { ...last, dialog: null });
  }

  /** Changes the working lines. While they are being sent they stay as they are. */
  function edit(change: (draft: OrderDraft, order: Order) => OrderDraft) {
    if (running) return;
    setWork((last) => last && { ...last, edits: change(draftIn(last), last.order) });
  }

  function tellFailure(failure: Failure) {
    showError(failure);
    checkOrder();
  }

  function tellRefusal(failure: Failure) {
    if (isTaken(failure)) openDialog({ kind: 'order taken' });
    else tellFailure(failure);
  }

  async function accept() {
    const answer = await runAlone('submitting', () => acceptOrder(orderId));
    if (!answer) return;
    if (!answer.ok) return tellRefusal(answer.failure);
    earnCoins(dispatch, rewardEventCodes.ACCEPT_ORDER);
    postUpdateOrder(answer.data.data);
  }

  async function modifyOrder(draft: OrderDraft) {
    const answer = await runAlone('submitting', () =>
      changeOrder(orderId, orderApi.modifyOrder(orderId, modificationOf(draft)), (found) =>
        hasArrived(draft, found),
      ),
    );
    if (!answer) return;
    if (!answer.ok) return tellRefusal(answer.failure);
    earnCoins(dispatch, rewardEventCodes.MODIFY_ORDER);
    // For the catalogue's sake only: the order has its new lines already.
    void deliveryApi.replaceOrderProducts('PATCH', { orderId, data: replacedProductsId(draft) });
    const modified = answer.data.data;
    const isToApprove = modified.status === 'IN MODIFICATION';
    postUpdateOrder(modified, isToApprove ? { kind: 'customer approval' } : null);
  }

  /** Sends the order as it stands on the page. */
  function submit() {
    if (!work) return;
    const draft = draftIn(work);
    if (changesOf(work.order, draft).needsApproval) modifyOrder(draft);
    else accept();
  }

  async function cancelOrderReason(reason: string, isOther = false): Promise<boolean> {
    const answer = await runAlone('cancelling', () => rejectOrder(orderId, reason, isOther));
    if (!answer) return false;
    if (answer.ok) postUpdateOrder(answer.data.data);
    else tellFailure(answer.failure);
    return answer.ok;
  }

  /** Moves the order one step on its way to the customer. */
  async function patchDeliveryStatus() {
    const next = work && nextStep(work.order);
    if (!next) return;
    trackStep(work.order);
    const answer = await runAlone('submitting', () =>
      changeOrder(
        orderId,
        orderApi.orderStatusUpdate(orderId, { deliveryStatus: next.status }),
        ({ status }) => status === next.status,
      ),
    );
    if (!answer) return;
    if (!answer.ok) return tellFailure(answer.failure);
    postUpdateOrder(answer.data.data);
    showToast(text(next.toast));
  }

  /** Who brings the order is no matter of its lines: unsent changes of those stay. */
  async function askPartnerService(operation: keyof typeof PARTNER_REQUESTS) {
    const { body, isDone } = PARTNER_REQUESTS[operation];
    const answer = await runAlone(operation, () =>
      changeOrder(orderId, patchDelivery(orderId, body), isDone),
    );
    if (!answer) return;
    if (!answer.ok) {
      errorToast();
      return checkOrder();
    }
    loads.cancel();
    setLoading('ready');
    take(asAnswered(work, answer.data.data));
  }

  return {
    order: work?.order ?? null,
    draft: work && draftIn(work),
    dialog: work?.dialog ?? null,
    loading,
    running,
    isNextDeliveryStateDisabled,
    retry,
    handleRefresh,
    openDialog,
    closeDialog,
    edit,
    submit,
    cancelOrderReason,
    patchDeliveryStatus,
    selfDeliveryPatch: () => askPartnerService('self delivery'),
    keepSearchingJobSchedule: () => askPartnerService('keep searching'),
    setItemPicture: (id: number, url: string) => setWork((last) => last && withItemPicture(last, id, url)),
  };
}

export type OrderPage = ReturnType<typeof useOrderDetails>;
