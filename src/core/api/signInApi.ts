import { NO_ANSWER } from './http';
import { getAuthHeader, getRetailerId } from './requestHeaders';
import { DATA, type Data, sendSOA } from './services';
import type { RefreshedTokens, SignIn } from './types/signIn';

export async function generateOtp(method: 'POST', body: { phone_number: string; role: 'RETAILER' }) {
  return sendSOA(method, '/auth/send-otp', { headers: {}, body });
}

export async function signUp(
  method: 'POST',
  body: { phone_number: string; role: 'RETAILER'; otp: string },
  otp?: string,
) {
  // Some servers send the record without `data`.
  return sendSOA<Data<SignIn> | SignIn>(method, '/auth/login', { headers: otp ? { otp } : {}, body });
}

/** Requests new tokens. The old access token goes in the body, not in a header. */
export async function refreshToken(
  method: 'POST',
  body: { refresh_token: string; access_token: string; role: 'RETAILER' },
) {
  const signIn = await getAuthHeader();
  if (!signIn) return NO_ANSWER;
  const headers = { ...signIn, 'retailer-id': await getRetailerId() };
  return sendSOA<Data<RefreshedTokens>>(method, '/auth/refresh-token', { headers, body, needs: DATA });
}
