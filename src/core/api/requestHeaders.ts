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

/** The headers of every request, plus extra ones. */
export function setHeaders(extra: Headers = {}): Headers {
  return { ...BaseHeaders, ...extra };
}

/** The sign-in headers for the main server. */
export async function getAuthHeader(): Promise<AuthHeader> {
  return { Authorization: `Token ${await getToken()}`, 'Client-User': 'retailer' };
}

/** The sign-in headers for the newer services. */
export async function getSOAAuthHeader(): Promise<SOAAuthHeader> {
  const [retailerId, accessToken, auth] = await Promise.all([
    getRetailerId(),
    getAccessToken(),
    getAuthHeader(),
  ]);
  return { ...auth, 'retailer-id': retailerId, 'x-access-token': accessToken ?? '' };
}

/** The current shop's code, or an empty text if none is chosen. */
export const getStoreCode = getCode;
