import { lookIfUnsure } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import * as orderApi from '@/core/api/orderApi';
import type { Order } from '@/core/api/types/orders';
import { isAccepted } from './orderStatus';

export type OrderAnswer = Answer<{ data: Order }>;

/**
 * Waits for a change of an order. When its answer gets lost, the order is loaded: one that shows the change stands
 * as the answer.
 */
export async function changeOrder(
  orderId: number,
  change: Promise<OrderAnswer>,
  showsChange: (order: Order) => boolean,
): Promise<OrderAnswer> {
  return lookIfUnsure(
    await change,
    () => orderApi.orderDetails('GET', orderId, {}),
    ({ data }) => showsChange(data),
  );
}

export const acceptOrder = (orderId: number) =>
  changeOrder(orderId, orderApi.acceptOrder(orderId), isAccepted);
