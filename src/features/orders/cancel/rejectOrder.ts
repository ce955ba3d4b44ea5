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
    // Else it is cancelled: an earlier attempt was reported as failed, but has arrived.
    if (now.ok && !isNewOrder(now.data.data)) return isAccepted(now.data.data) ? OUTDATED : now;
  }
  const body: RejectOrderBody = isOther
    ? { cancelReason: 'OTHER', otherReasonText: reason }
    : { cancelReason: reason };
  return changeOrder(orderId, orderApi.rejectOrder(orderId, body), ({ status }) => status === 'CANCELLED');
}
