import { useState } from 'react';
import { lookIfUnsure } from '@/core/api/failures';
import { NO_ANSWER } from '@/core/api/http';
import {
  brandOrderDetails,
  brandOrderDetailsPatch,
  brandOrderPaymentCreate,
} from '@/core/api/marketplaceApi';
import type { ReceiptType } from '@/core/api/types/marketplace';
import { errorToast } from '@/core/helpers/errorToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useRequest } from '@/core/hooks/useRequest';
import type { Id } from '@/core/navigation/routes';
import { useText } from '@/ui/useText';
import { useBrandPayment } from '../checkout/useBrandPayment';

/** One order from a brand, with the retailer's decision on it and the payment of its rest. */
export function useBrandOrder(orderId: Id) {
  const text = useText();
  const { takePayment, page, isUnconfirmed } = useBrandPayment(`order ${orderId}`);
  const deciding = useOneAtATime<'receipt'>();
  const paying = useOneAtATime<'payment'>();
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
    const answer = await lookIfUnsure(
      await brandOrderDetailsPatch(orderId, { orderStatus, rejectReason }),
      () => brandOrderDetails(orderId),
      ({ data }) => data.storeStatus === orderStatus,
    );
    if (!answer.ok) return errorToast();
    order.change(() => answer.data);
    closeReceipt();
  }

  async function pay() {
    const brandName = order.data?.data.brand?.name ?? '';
    const end = await takePayment({ brandName, create: () => brandOrderPaymentCreate(orderId) });
    if (end.kind === 'confirmed') order.retry();
    else if ('message' in end) errorToast(end.message || text('OOPS_SOMETHING_WENT_WRONG'), false);
    else if (end.kind !== 'left' && end.kind !== 'unconfirmed') errorToast();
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
