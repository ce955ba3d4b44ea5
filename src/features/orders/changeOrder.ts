import { lookIfUnsure } from '@/core/api/failures';
import { type Answer, NO_ANSWER } from '@/core/api/http';
import * as orderApi from '@/core/api/orderApi';
import type { Order } from '@/core/api/types/orders';
import { watchSession } from '@/core/session/watchSession';
import { isAccepted } from './orderStatus';

export type OrderAnswer = Answer<{ data: Order }>;

/** The outcome of a change that wasn't sent, because the order has changed meanwhile. */
export const OUTDATED = { ok: false, failure: { kind: 'cancelled' } } as const;

/**
 * Waits for a change of an order. If the answer gets lost, it loads the order: once that shows the change,
 * the change has succeeded.
 */
export async function changeOrder(
  orderId: number,
  change: Promise<OrderAnswer>,
  showsChange: (order: Order) => boolean,
): Promise<OrderAnswer> {
  const { isSameRetailer } = watchSession();
  return lookIfUnsure(
    await change,
    async () => (isSameRetailer() ? orderApi.orderDetails('GET', orderId, {}) : NO_ANSWER),
    ({ data }) => showsChange(data),
  );
}

export const acceptOrder = (orderId: number) =>
  changeOrder(orderId, orderApi.acceptOrder(orderId), isAccepted);
