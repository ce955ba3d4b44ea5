import { lookBriefly, mayHaveBeenDone } from '@/core/api/failures';
import * as orderApi from '@/core/api/orderApi';
import type { Order, RejectOrderBody } from '@/core/api/types/orders';
import { changeOrder, type OrderAnswer, OUTDATED } from '../changeOrder';
import { isAccepted, isNewOrder } from '../orderStatus';

/** The orders whose rejection got no answer. Others may have been cancelled by the customer. */
const unanswered = new Set<number>();

/**
 * Rejects an order, for a reason from the list or one that the retailer wrote. If the retailer still sees it as new, but
 * the shop's other phone has accepted it, it stays accepted: its goods are being packed.
 */
export async function rejectOrder(seen: Order, reason: string, isOther: boolean): Promise<OrderAnswer> {
  const { orderId } = seen;
  if (isNewOrder(seen)) {
    const now = await lookBriefly(orderApi.orderDetails('GET', orderId, {}));
    if (now.ok && isAccepted(now.data.data)) return OUTDATED;
    // An earlier attempt was reported as failed, but has arrived.
    if (now.ok && now.data.data.status === 'CANCELLED' && unanswered.has(orderId)) return now;
  }
  const body: RejectOrderBody = isOther
    ? { cancelReason: 'OTHER', otherReasonText: reason }
    : { cancelReason: reason };
  const answer = await changeOrder(
    orderId,
    orderApi.rejectOrder(orderId, body),
    ({ status }) => status === 'CANCELLED',
  );
  if (!answer.ok && mayHaveBeenDone(answer.failure)) unanswered.add(orderId);
  return answer;
}
