import { Config } from '@/core/config';
import { type Method, path, type Query, send } from './http';
import { getAuthHeader, getStoreCode, setHeaders } from './requestHeaders';
import { type Data, type Id, sendMonolith, sendSOA } from './services';

/** The banners of the home, or with an id one of them. */
export async function banners<T = unknown>(
  method: Method,
  query: Query = {},
  bannerId?: Id,
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith<T>(method, path`/banners/${bannerId}`, { query: { ...query, storeCode }, signal });
}

/** GET answers the stories in one language, PATCH likes one or takes that back. */
export async function stories<T = unknown>(
  method: Method,
  body?: { like: boolean },
  storyId?: Id,
  language = '',
  signal?: AbortSignal,
) {
  // This address wants both values, even empty ones.
  const resource = path`/retailerstory/${storyId}?storeCode=${await getStoreCode()}&language=${language}`;
  return sendMonolith<T>(method, resource, { body, signal });
}

/** What customers wrote about the shop, newest first. */
export async function storeReviews<Review>(method: Method, signal?: AbortSignal) {
  const resource = path`papi/v1/partners/${await getStoreCode()}/reviews/`;
  return send<{ results: Review[] }>(method, Config.API_URL + resource, {
    headers: setHeaders(await getAuthHeader()),
    signal,
  });
}

/** How often customers gave each sticker. */
export async function storeReviewSummary<Summary = unknown>(
  method: Method,
  body?: object,
  signal?: AbortSignal,
) {
  return sendMonolith<Summary>(method, path`/storereviewsummary/${await getStoreCode()}`, { body, signal });
}

export async function storeTodaysReviews<Digest = unknown>(
  method: Method,
  query: Query = {},
  signal?: AbortSignal,
) {
  const storeId = await getStoreCode();
  return sendMonolith<Digest>(method, '/storetodaysreviews/', { query: { ...query, storeId }, signal });
}

export async function storePerfIndicators<Indicator>(signal?: AbortSignal) {
  const resource = path`/retailer/${await getStoreCode()}/store_metrics/profile`;
  return sendSOA<Data<Indicator[]>>('GET', resource, { signal });
}

/** How to improve one of the indicators, or to keep a green one green. */
export async function metrixImprovementTips<Tips>(metricType = '', isGreen = false, signal?: AbortSignal) {
  const resource = path`/retailer/store_metrics/metrics_type/${metricType}?isGreen=${String(isGreen)}`;
  return sendSOA<Data<Tips>>('GET', resource, { signal });
}

export async function unlockPremiumStoreIndicator<Card>(signal?: AbortSignal) {
  const resource = path`/retailer/${await getStoreCode()}/store_premium_data/`;
  return sendSOA<Data<Card[]>>('GET', resource, { signal });
}
