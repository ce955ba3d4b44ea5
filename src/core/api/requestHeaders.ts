import { Config } from '@/core/config';
import { getAccessToken, getCode, getRetailerId, getToken } from '@/core/storage/appStorage';

export { getRetailerId };

export const CLIENT_CODE = 'quorvex';

type Headers = Record<string, string>;
type AuthHeader = { Authorization: string; 'Client-User': 'retailer' };
type SOAAuthHeader = AuthHeader & { 'retailer-id': string; 'x-access-token': string };

const BaseHeaders = {
  'Content-Type': 'application/json',
  'client-code': CLIENT_CODE,
  'Accept-Language': 'en',
  'Client-Version': String(Config.VERSION_CODE),
};

/** What every request carries, with the extra headers laid over it. */
export function setHeaders(extra: Headers = {}): Headers {
  return { ...BaseHeaders, ...extra };
}

/** For the main service. */
export async function getAuthHeader(): Promise<AuthHeader> {
  return { Authorization: `Token ${await getToken()}`, 'Client-User': 'retailer' };
}

/** For the newer services. */
export async function getSOAAuthHeader(): Promise<SOAAuthHeader> {
  const [retailerId, accessToken, auth] = await Promise.all([
    getRetailerId(),
    getAccessToken(),
    getAuthHeader(),
  ]);
  return { ...auth, 'retailer-id': retailerId, 'x-access-token': accessToken ?? '' };
}

/** The code of the chosen shop, the empty text before one is chosen. */
export const getStoreCode = getCode;
