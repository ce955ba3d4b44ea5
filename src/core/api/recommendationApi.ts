import { type Method, path, type Query } from './http';
import { getStoreCode } from './requestHeaders';
import { type Id, RECORD, sendMonolith, sendSOA } from './services';
import type { RecommendationStats } from './types/catalogue';
import type { MonolithPage, SOAPage } from './types/pages';

/** Categories worth adding, or with an id the products of one of them. */
export async function recommnededCatagory<T = unknown>(
  method: Method,
  categoryId?: Id,
  query: Query = {},
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith<T>(method, path`/recommendedcategory/${categoryId}`, {
    query: { ...query, storeCode },
    signal,
  });
}

export async function newRecommendedProducts<Product>(
  method: Method,
  query: Query = {},
  signal?: AbortSignal,
) {
  const store_id = await getStoreCode();
  return sendSOA<SOAPage<Product>>(method, '/search/recommendedproduct', {
    query: { ...query, store_id },
    signal,
  });
}

/** GET answers a page of recommended prices, PATCH accepts them all. */
export async function catalogPriceRecommendation<Recommendation>(
  method: Method,
  query: Query = {},
  body: object = {},
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith<MonolithPage<Recommendation>>(method, '/productpricerecommendation/', {
    query: { ...query, storeCode },
    body,
    signal,
  });
}

/** GET answers a page of recommended products, PATCH accepts them all. */
export async function catalogProductsRecommendation<Recommendation>(
  method: Method,
  query: Query = {},
  body: object = {},
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith<MonolithPage<Recommendation>>(method, '/productrecommendation/', {
    query: { ...query, storeCode },
    body,
    signal,
  });
}

/** Accepts or rejects one recommendation. A price goes by the id of its library product. */
export async function catalogRecommendation(
  method: Method,
  id: Id,
  body: { type: 'PRODUCT' | 'PRICE'; status: 'ACCEPTED' | 'REJECTED' },
) {
  const storeCode = await getStoreCode();
  return sendMonolith(method, path`/catalogrecommendation/${id}`, { body: { ...body, storeCode } });
}

export async function catalogRecommendationStats(method: Method, signal?: AbortSignal) {
  const resource = path`/recommendationoverview/${await getStoreCode()}`;
  return sendMonolith<RecommendationStats>(method, resource, { signal, needs: RECORD });
}
