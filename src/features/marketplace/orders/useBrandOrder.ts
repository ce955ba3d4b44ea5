import { useState } from 'react';
import { NO_ANSWER } from '@/core/api/http';
import {
  brandOrderDetails,
  brandOrderDetailsPatch,
  brandOrderPaymentCreate,
} from '@/core/api/marketplaceApi';
import type { ReceiptType } from '@/core/api/types/marketplace';
import { errorToast } from '@/core/helpers/errorToast';
import { useOnAppReturn } from '@/core/hooks/focus';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useRequest } from '@/core/hooks/useRequest';
import type { Id } from '@/core/navigation/routes';
import { watchSession } from '@/core/session/watchSession';
import { useText } from '@/ui/useText';
import { type PaymentEnd, useBrandPayment } from '../checkout/useBrandPayment';

/** One order from a brand, the retailer's decision on the delivery, and the payment of the amount still pending. */
export function useBrandOrder(orderId: Id) {
  const text = useText();
  const isOpen = useIsOpen();
  const tellFailure = useFailureToast(`${text('ORDER_NO')} #${orderId}`);
  const deciding = useOneAtATime<'receipt'>();
  const paying = useOneAtATime<'payment'>();
  const { takePayment, page, isUnconfirmed } = useBrandPayment(`order ${orderId}`, showPaymentEnd);
  /** `submitType` is kept after closing, because the dialog still shows it while it fades out. */
  const [receipt, setReceipt] = useState({ show: false, submitType: 'ACCEPTED' as ReceiptType });
  const order = useRequest({
    query: orderId,
    load: async (id, signal) => (id === '' ? NO_ANSWER : brandOrderDetails(id, signal)),
    onFailure: () => errorToast(),
  });
  // The goods may have arrived meanwhile, and wait for the retailer's decision.
  useOnAppReturn(order.reload);
  const closeReceipt = () => setReceipt((last) => ({ ...last, show: false }));

  async function decide(rejectReason: string) {
    // The dialog can still be tapped while it fades out, after the decision was sent.
    if (!receipt.show) return;
    const orderStatus = receipt.submitType;
    const session = watchSession();
    const answer = await brandOrderDetailsPatch(orderId, { orderStatus, rejectReason });
    if (!session.isSameShop()) return;
    // After a failure, load the order: the server may have saved the decision, or another phone may have decided.
    const found = answer.ok ? answer : await brandOrderDetails(orderId);
    const storeStatus = found.ok ? found.data.data.storeStatus : null;
    const isDone = answer.ok || storeStatus === orderStatus;
    if (found.ok) order.change(() => found.data);
    if (isDone || storeStatus === 'ACCEPTED' || storeStatus === 'REJECTED') closeReceipt();
    if (!isDone) tellFailure();
  }

  function showPaymentEnd(end: PaymentEnd) {
    if (!isOpen.current) return;
    if ('order' in end || end.kind === 'told later') return order.retry();
    if ('message' in end) {
      tellFailure(end.message || text('OOPS_SOMETHING_WENT_WRONG'), false);
      // The order may have been paid from another phone.
      return order.reload();
    }
    if (end.kind !== 'left' && end.kind !== 'unconfirmed') tellFailure();
  }

  async function pay() {
    const brandName = order.data?.data.brand?.name ?? '';
    showPaymentEnd(await takePayment({ brandName, create: () => brandOrderPaymentCreate(orderId) }));
  }

  return {
    order: order.state,
    reload: order.retry,
    receipt: { ...receipt, isSubmitting: deciding.running !== null },
    askReceipt: (submitType: ReceiptType) => setReceipt({ show: true, submitType }),
    closeReceipt,
    decide: (reason: string) => void deciding.runAlone('receipt', () => decide(reason)),
    page,
    isPaying: paying.running !== null,
    isUnconfirmed,
    pay: () => void paying.runAlone('payment', pay),
  };
}
