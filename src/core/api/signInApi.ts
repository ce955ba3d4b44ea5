import type { Shop } from '@/core/state/types';
import type { Method } from './http';
import { getAuthHeader, getRetailerId } from './requestHeaders';
import { type Data, sendSOA } from './services';

/** What a correct one-time password opens. */
export interface SignIn {
  token: string;
  refresh_token: string;
  access_token: string;
  retailer: { id: string | number };
  stores: Shop[];
  /** True when the sign-in must be abandoned. */
  logout_user?: boolean;
}

export interface RefreshedTokens {
  access_token: string;
  refresh_token: string;
  /** True when the session must end. */
  logout_user?: boolean;
}

export async function generateOtp(method: Method, body: { phone_number: string; role: 'RETAILER' }) {
  return sendSOA(method, '/auth/send-otp', { headers: {}, body });
}

export async function signUp(
  method: Method,
  body: { phone_number: string; role: 'RETAILER'; otp: string },
  otp?: string,
) {
  return sendSOA<Data<SignIn>>(method, '/auth/login', { headers: otp ? { otp } : {}, body });
}

/** Asks for a new pair of tokens. The old access token travels in the body, not in a header. */
export async function refreshToken(
  method: Method,
  body: { refresh_token: string; access_token: string; role: 'RETAILER' },
) {
  const headers = { ...(await getAuthHeader()), 'retailer-id': await getRetailerId() };
  return sendSOA<Data<RefreshedTokens>>(method, '/auth/refresh-token', { headers, body });
}
