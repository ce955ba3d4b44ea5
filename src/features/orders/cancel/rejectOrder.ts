import { lookBriefly } from '@/core/api/failures';
import * as orderApi from '@/core/api/orderApi';
import type { Order, RejectOrderBody } from '@/core/api/types/orders';
import { changeOrder, type OrderAnswer, OUTDATED } from '../changeOrder';
import { isAccepted, isNewOrder } from '../orderStatus';

/**
 * Rejects an order, for a reason from the list or one that the retailer wrote. If the retailer still sees it as new, but
 * the shop's other phone has accepted it, it stays accepted: its goods are being packed.
 */
export async function rejectOrder(seen: Order, reason: string, isOther: boolean): Promise<OrderAnswer> {
  const { orderId } = seen;
  if (isNewOrder(seen)) {
    const now = await lookBriefly(orderApi.orderDetails('GET', orderId, {}));
    if (now.ok && isAccepted(now.data.data)) return OUTDATED;
  }
  const body: RejectOrderBody = isOther
    ? { cancelReason: 'OTHER', otherReasonText: reason }
    : { cancelReason: reason };
  return changeOrder(orderId, orderApi.rejectOrder(orderId, body), ({ status }) => status === 'CANCELLED');
}
