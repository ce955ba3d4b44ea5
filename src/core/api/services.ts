import { Config } from '@/core/config';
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

/** Most answers of the newer services wrap what was asked for. */
export type Data<T> = { data: T };

/** The usual envelopes, for a request's `needs`. */
export const DATA: Envelope = { data: 'record' };
export const DATA_LIST: Envelope = { data: 'list' };
export const RESULTS: Envelope = { results: 'list' };
/** The record is the body itself. */
export const RECORD: Envelope = {};

/** The answer of an address that gives a list, or with an id one record. */
export type ById<Key, One, List> = Key extends Id ? One : List;

/** The answer of an address that is read with GET and written to with the other methods. */
export type ByMethod<Verb, Read, Written> = Verb extends 'GET' ? Read : Written;

/** The main service. `headers` stand in place of the sign-in headers that it usually gets. */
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

/** The newer services. `headers` stand in place of the sign-in headers that they usually get. */
export async function sendSOA<T>(
  method: Method,
  resource: string,
  { headers, ...options }: RequestOptions = {},
): Promise<Answer<T>> {
  return send(method, Config.NEW_API_URL + resource, {
    ...options,
    headers: setHeaders(headers ?? (await getSOAAuthHeader())),
  });
}

/**
 * The page that a list of the newer services names as its `next`. Anything but a path of theirs could carry
 * the retailer's tokens to a stranger, so it counts as a page that nobody answers.
 */
export async function getPage<Row>(
  next: string,
  query: Query = {},
  signal?: AbortSignal,
): Promise<Answer<SOAPage<Row>>> {
  if (!/^\/(?![/\\])/.test(next)) return NO_ANSWER;
  return sendSOA('GET', next, { query, signal, needs: DATA_LIST });
}
