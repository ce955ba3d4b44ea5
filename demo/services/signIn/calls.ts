import * as appApi from '@/core/api/appApi';
import * as signInApi from '@/core/api/signInApi';
import type { Calls } from '../../testing';

export const modules = [signInApi, appApi];

export const calls: Calls = async (call, { code, phoneNumber: phone_number, phone }) => {
  const role = 'RETAILER';
  await call(appApi.multilingualStrings, 'GET');
  await call(appApi.appVersion, 'GET');
  await call(appApi.deviceLog, 'POST', { deviceId: 'a1', consumerId: '', platform: 'quorvex' });
  const lead = await call(
    appApi.utmLeads,
    'POST',
    {},
    { utmParametersUri: 'utm_source=sms', platform: 'B2B_APP' },
  );
  await call(signInApi.generateOtp, 'POST', { phone_number, role });
  const { data: session } = await call(signInApi.signUp, 'POST', { phone_number, role, otp: '1234' });
  const { token, access_token, refresh_token } = session;
  Object.assign(phone, { token, id: String(session.retailer.id) });
  const { data: pair } = await call(signInApi.refreshToken, 'POST', { access_token, refresh_token, role });
  phone.access = pair.access_token;
  await call(appApi.utmLeads, 'PATCH', {}, { event: 'SIGN_UP', meta: { id: code } }, lead._id);
};
