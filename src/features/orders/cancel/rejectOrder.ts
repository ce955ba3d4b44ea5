import { lookBriefly, mayHaveBeenDone } from '@/core/api/failures';
import * as orderApi from '@/core/api/orderApi';
import type { Order, RejectOrderBody } from '@/core/api/types/orders';
import { changeOrder, type OrderAnswer, OUTDATED } from '../changeOrder';
import { isAccepted, isNewOrder } from '../orderStatus';

/** The orders whose rejection got no answer. Others may have been cancelled by the customer. */
const unanswered = new Set<number>();

/** Whether it is probably the retailer who has cancelled the order, by a rejection that was reported as failed. */
export const hasRejectionArrived = ({ orderId, status }: Order) =>
  status === 'CANCELLED' && unanswered.has(orderId);

/**
 * Rejects an order, for a reason from the list or one that the retailer wrote. If the retailer still sees it as new, but
 * the shop's other phone has accepted it, it stays accepted: its goods are being packed.
 */
export async function rejectOrder(seen: Order, reason: string, isOther: boolean): Promise<OrderAnswer> {
  const { orderId } = seen;
  if (isNewOrder(seen) || hasRejectionArrived(seen)) {
    const now = await lookBriefly(orderApi.orderDetails('GET', orderId, {}));
    if (now.ok && isAccepted(now.data.data)) return OUTDATED;
    if (now.ok && hasRejectionArrived(now.data.data)) return now;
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
