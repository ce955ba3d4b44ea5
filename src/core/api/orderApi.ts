import type { OrderCountStats, SOAPage } from '@/core/state/types';
import { type Answer, type Method, path, type Query } from './http';
import { getStoreCode } from './requestHeaders';
import { type Data, type Id, sendSOA } from './services';

export async function getOrderCountStat(signal?: AbortSignal) {
  return sendSOA<Data<OrderCountStats>>('GET', path`/order/store/${await getStoreCode()}/count`, { signal });
}

/** The first page of the orders in one state: "pending", "in-progress" or "closed". */
export async function orderList<OrderSummary>(
  method: Method,
  status = '',
  query: Query = {},
  signal?: AbortSignal,
) {
  const resource = path`/order/store/${await getStoreCode()}/${status}`;
  return sendSOA<SOAPage<OrderSummary>>(method, resource, { query, signal });
}

export async function orderDetails<Order>(method: Method, id: Id, query: Query = {}, signal?: AbortSignal) {
  return sendSOA<Data<Order>>(method, path`/order/${id}/retailer/details`, { query, signal });
}

/**
 * The page that a list of the newer services names as its `next`. Anything but a path of theirs could carry
 * the retailer's tokens to a stranger, so it counts as a page that nobody answers.
 */
export async function getNextRecords<Row>(
  next: string,
  query: Query = {},
  signal?: AbortSignal,
): Promise<Answer<SOAPage<Row>>> {
  if (!/^\/(?![/\\])/.test(next)) return { ok: false, failure: { kind: 'no answer' } };
  return sendSOA('GET', next, { query, signal });
}

export async function acceptOrder<Order>(id: Id) {
  return sendSOA<Data<Order>>('POST', path`/order/${id}/retailer/accept`);
}

export async function rejectOrder<Order>(
  id: Id,
  body: { cancelReason?: string; otherReasonText?: string } = {},
) {
  return sendSOA<Data<Order>>('POST', path`/order/${id}/retailer/reject`, { body });
}

export async function modifyOrder<Order>(id: Id, body: object = {}) {
  return sendSOA<Data<Order>>('POST', path`/order/${id}/retailer/modifications/submit`, { body });
}

export async function orderStatusUpdate<Order>(id: Id, body?: { deliveryStatus: string }) {
  return sendSOA<Data<Order>>('PATCH', path`/order/${id}/retailer/status/update`, { body });
}

/** The shop's own products, searched while an order is being modified. */
export async function retailerProductSearch<Product>(
  method: Method,
  query: Query = {},
  signal?: AbortSignal,
) {
  const resource = path`/search/in-store/${await getStoreCode()}/product`;
  return sendSOA<SOAPage<Product>>(method, resource, { query, signal });
}
