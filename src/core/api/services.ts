import { Config } from '@/core/config';
import { type Answer, type Method, type RequestOptions, send } from './http';
import { getAuthHeader, getSOAAuthHeader, setHeaders } from './requestHeaders';

export type Id = string | number;

/** Most answers of the newer services wrap what was asked for. */
export type Data<T> = { data: T };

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
