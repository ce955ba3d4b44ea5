import { type Method, path, type Query } from './http';
import { getAuthHeader, getStoreCode } from './requestHeaders';
import { type Data, type Id, sendMonolith, sendSOA } from './services';

/** The sections of the knowledge centre with their feeds, or one section. */
export async function daily<Sections>(method: Method, query: Query = {}, id?: Id, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendSOA<Data<Sections>>(method, `/crm/retailerknowledgecenter${id ? path`/${id}` : ''}`, {
    headers: await getAuthHeader(),
    query: { ...query, storeCode },
    signal,
  });
}

/** One feed post. */
export async function monolithDaily<Feed>(
  method: Method,
  query: Query = {},
  feedId?: Id,
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith<Feed>(method, path`/retailerknowledgecenter/${feedId}`, {
    query: { ...query, storeCode },
    signal,
  });
}

/** Marks a feed post as viewed. */
export async function dailyFeedsUpdate(method: Method, body: object = {}) {
  const storeId = await getStoreCode();
  return sendSOA(method, '/crm/retailerknowledgecenter', {
    headers: await getAuthHeader(),
    body: { ...body, storeId },
  });
}

export async function dailyLike(method: Method, feedId: Id, body: object = {}) {
  const storeCode = await getStoreCode();
  return sendMonolith(method, path`/feedlike/${feedId}`, { body: { ...body, storeCode } });
}
