import { Config } from '@/core/config';
import { isRefusal } from './failures';
import {
  type Answer,
  type Envelope,
  type Method,
  NO_ANSWER,
  type Query,
  type RequestOptions,
  send,
} from './http';
import { getAuthHeader, getSOAAuthHeader, setHeaders } from './requestHeaders';
import type { SOAPage } from './types/pages';

export type Id = string | number;

/** The newer services wrap most answers in `data`. */
export type Data<T> = { data: T };

/** Common values for a request's `needs`. */
export const DATA: Envelope = { data: 'record' };
export const DATA_LIST: Envelope = { data: 'list' };
export const RESULTS: Envelope = { results: 'list' };
/** The body itself is the record. */
export const RECORD: Envelope = {};

/** The answer of an endpoint that returns a list, or a single record by its id. */
export type ById<Key, One, List> = Key extends Id ? One : List;

/** The answer of an endpoint with different answers for GET and for writes. */
export type ByMethod<Verb, Read, Written> = Verb extends 'GET' ? Read : Written;

/** Sends a request to the main server. `headers` replaces the usual sign-in headers. */
export async function sendMonolith<T>(
  method: Method,
  resource: string,
  { headers, ...options }: RequestOptions = {},
): Promise<Answer<T>> {
  return send(method, `${Config.API_URL}homedelivery/v1${resource}`, {
    ...options,
    headers: setHeaders(headers ?? (await getAuthHeader())),
  });
}

let renewAccess = async () => {};

/** Sets what refreshes an access token that has ended while the phone slept. */
export function renewAccessWith(renew: () => Promise<void>) {
  renewAccess = renew;
}

/**
 * Sends a request to the newer services. `headers` replaces the usual sign-in headers. A request that was
 * refused because its access token had ended is sent again with the new one.
 */
export async function sendSOA<T>(
  method: Method,
  resource: string,
  { headers, ...options }: RequestOptions = {},
): Promise<Answer<T>> {
  const sendWith = (signIn: RequestOptions['headers']) =>
    send<T>(method, Config.NEW_API_URL + resource, { ...options, headers: setHeaders(signIn) });
  if (headers) return sendWith(headers);

  const used = await getSOAAuthHeader();
  const answer = await sendWith(used);
  if (answer.ok || !isRefusal(answer.failure, 401)) return answer;
  await renewAccess();
  const renewed = await getSOAAuthHeader();
  const isSameSession = renewed?.Authorization === used?.Authorization;
  const isRenewed = renewed?.['x-access-token'] !== used?.['x-access-token'];
  return isSameSession && isRenewed ? sendWith(renewed) : answer;
}

/**
 * The page at `next` from a list of the newer services. Any other address could send the retailer's tokens to
 * a stranger, so it isn't requested.
 */
export async function getPage<Row>(
  next: string,
  query: Query = {},
  signal?: AbortSignal,
): Promise<Answer<SOAPage<Row>>> {
  if (!/^\/(?![/\\])/.test(next)) return NO_ANSWER;
  return sendSOA('GET', next, { query, signal, needs: DATA_LIST });
}
