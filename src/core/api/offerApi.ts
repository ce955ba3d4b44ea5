import type { FlashSaleItem, MonolithPage } from '@/core/state/types';
import { type Method, path, type Query } from './http';
import { getStoreCode } from './requestHeaders';
import { type Id, sendMonolith } from './services';

/** A page of the shop's offers of the `offerType`s asked for, or with an id one offer. */
export async function retailerOffers<T = unknown>(
  method: Method,
  body?: object,
  query: Query = {},
  offerId?: Id,
  signal?: AbortSignal,
) {
  const storeId = await getStoreCode();
  return sendMonolith<T>(method, path`/retailershopfundedoffers/${offerId}`, {
    query: { ...query, storeId },
    body: body && { ...body, storeId },
    signal,
  });
}

/** POST creates an offer, PATCH changes, ends or deletes one. */
export async function specialOffer<Offer = unknown>(
  method: Method,
  body?: object,
  query: Query = {},
  signal?: AbortSignal,
) {
  const storeId = await getStoreCode();
  return sendMonolith<Offer>(method, '/specialoffers/', {
    query: { ...query, storeId },
    body: body && { ...body, storeId },
    signal,
  });
}

/** The list of coupons, or with an id one coupon card. */
export async function coupon<T = unknown>(method: Method, couponId?: Id, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith<T>(method, path`/coupon/${couponId}`, { query: { storeCode }, signal });
}

export async function flashSale(method: Method, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith<MonolithPage<FlashSaleItem>>(method, '/appexoffers/', { query: { storeCode }, signal });
}

export async function removeFlashSale(method: Method, appExId: Id, body: unknown) {
  return sendMonolith(method, path`/flashsalemeta/${appExId}`, { body });
}

/** The daily share cards, or with an id one of them; POST counts a share. */
export async function offerCards<T = unknown>(
  method: Method,
  query: Query = {},
  body?: object,
  cardId?: Id,
  signal?: AbortSignal,
) {
  const code = await getStoreCode();
  return sendMonolith<T>(method, path`/offercards/${cardId}`, {
    query: { ...query, storeCode: code },
    body: { ...body, storeId: code },
    signal,
  });
}
