import { useState } from 'react';
import { NO_ANSWER } from '@/core/api/http';
import {
  brandOrderDetails,
  brandOrderDetailsPatch,
  brandOrderPaymentCreate,
} from '@/core/api/marketplaceApi';
import type { ReceiptType } from '@/core/api/types/marketplace';
import { errorToast } from '@/core/helpers/errorToast';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useRequest } from '@/core/hooks/useRequest';
import type { Id } from '@/core/navigation/routes';
import { watchSession } from '@/core/session/watchSession';
import { useText } from '@/ui/useText';
import { type PaymentEnd, useBrandPayment } from '../checkout/useBrandPayment';
import { brandOrderDecided } from './brandOrderDecided';

/** One order from a brand, with the retailer's decision on it and the payment of its rest. */
export function useBrandOrder(orderId: Id) {
  const text = useText();
  const isOpen = useIsOpen();
  const tellFailure = useFailureToast(`${text('ORDER_NO')} #${orderId}`);
  const deciding = useOneAtATime<'receipt'>();
  const paying = useOneAtATime<'payment'>();
  const { takePayment, settleEarlier, page, isUnconfirmed } = useBrandPayment(
    `order ${orderId}`,
    () => void paying.runAlone('payment', async () => tellPayment(await settleEarlier())),
  );
  /** The type stays while the dialog fades. */
  const [receipt, setReceipt] = useState({ show: false, submitType: 'ACCEPTED' as ReceiptType });
  const order = useRequest({
    query: orderId,
    load: async (id, signal) => (id === '' ? NO_ANSWER : brandOrderDetails(id, signal)),
    onFailure: () => errorToast(),
  });
  const closeReceipt = () => setReceipt((last) => ({ ...last, show: false }));

  async function decide(rejectReason: string) {
    // A dialog that is fading away can still be tapped, and has had its answer.
    if (!receipt.show) return;
    const orderStatus = receipt.submitType;
    const session = watchSession();
    const answer = await brandOrderDetailsPatch(orderId, { orderStatus, rejectReason });
    // The decision may have been made all the same, or on another phone.
    const found = answer.ok ? answer : await brandOrderDetails(orderId);
    if (!session.isSameRetailer()) return;
    const storeStatus = found.ok ? found.data.data.storeStatus : null;
    const isDone = answer.ok || storeStatus === orderStatus;
    if (found.ok) order.change(() => found.data);
    if (isDone || storeStatus === 'ACCEPTED' || storeStatus === 'REJECTED') {
      brandOrderDecided.tell();
      closeReceipt();
    }
    if (!isDone) tellFailure();
  }

  function tellPayment(end: PaymentEnd | null) {
    if (!end || !isOpen.current) return;
    if (end.kind === 'confirmed' || end.kind === 'told later') return order.retry();
    if ('message' in end) {
      tellFailure(end.message || text('OOPS_SOMETHING_WENT_WRONG'), false);
      // Another phone may have paid it.
      return order.reload();
    }
    if (end.kind !== 'left' && end.kind !== 'unconfirmed') tellFailure();
  }

  async function pay() {
    const brandName = order.data?.data.brand?.name ?? '';
    tellPayment(await takePayment({ brandName, create: () => brandOrderPaymentCreate(orderId) }));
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
