import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createApp } from '../../app';
import { ask, headersOf, retailer } from '../../testing';

const login = (phone_number: string, otp: string) =>
  ask('POST', '/auth/login', { phone_number, role: 'RETAILER', otp });

test('a one-time code has to be asked for, works once, and a wrong one does not use it up', async () => {
  const { phoneNumber } = await retailer();
  expect(await login(phoneNumber, '1234')).toMatchObject({ status: 401 });

  await ask('POST', '/auth/send-otp', { phone_number: phoneNumber, role: 'RETAILER' });
  expect(await login(phoneNumber, '0000')).toMatchObject({ status: 401 });
  const signIn = await login(phoneNumber, '1234');
  expect(signIn).toMatchObject({ status: 200, body: { data: { logout_user: false } } });
  expect(await login(phoneNumber, '1234')).toMatchObject({ status: 401 });

  const [shop] = signIn.body.data.stores;
  const profile = await ask(
    'GET',
    `/homedelivery/v1/store/${shop.code}`,
    undefined,
    headersOf(signIn.body.data),
  );
  expect(profile.body.displayName).toBe(shop.store_name);
});

test('a number that nobody knows opens a new shop; no mobile number is told so', async () => {
  const sent = await ask('POST', '/auth/send-otp', { phone_number: '9876543210', role: 'RETAILER' });
  expect(sent.status).toBe(200);
  const { body } = await login('9876543210', '1234');
  expect(body.data.stores).toEqual([expect.objectContaining({ store_name: '' })]);

  const refused = await ask('POST', '/auth/send-otp', { phone_number: '12345', role: 'RETAILER' });
  expect(refused).toMatchObject({ status: 400, body: { errors: [{ message: expect.any(String) }] } });
});

test('a refresh replaces both tokens and refuses the replaced pair once the new one is in use', async () => {
  const { session, code } = await retailer();
  const refresh = (access_token: string, refresh_token: string) =>
    ask('POST', '/auth/refresh-token', { access_token, refresh_token, role: 'RETAILER' }, headersOf(session));
  const wallet = (token: string) =>
    ask('GET', `/store/wallet/${code}`, undefined, { ...headersOf(session), 'x-access-token': token });

  const { data: pair } = (await refresh(session.access_token, session.refresh_token)).body;
  // If the answer got lost, the phone still has only the old tokens.
  expect((await refresh(session.access_token, session.refresh_token)).body.data).toEqual(pair);

  expect(await wallet(pair.access_token)).toMatchObject({ status: 200 });
  expect(await refresh(session.access_token, session.refresh_token)).toMatchObject({ status: 401 });
  expect(await refresh(pair.access_token, pair.refresh_token)).toMatchObject({ status: 200 });
  expect(await wallet('made up')).toMatchObject({ status: 401 });
});

test('a session that the marketplace ends says so at its next refresh', async () => {
  const { session, control, ask } = await retailer();
  await control('PATCH', '', { endSessions: true });
  const { access_token, refresh_token } = session;
  const ended = await ask('POST', '/auth/refresh-token', { access_token, refresh_token });
  expect(ended.body.data.logout_user).toBe(true);
});

test('whoever is signed in to a sample stays so when the marketplace starts again', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'sessions-'));
  const file = join(folder, 'new', 'sessions.json');
  const before = createApp(file);
  const post = (path: string, body: object) =>
    before.request(path, { method: 'POST', body: JSON.stringify({ phone_number: '9000000001', ...body }) });
  await post('/auth/send-otp', {});
  const { data } = (await (await post('/auth/login', { otp: '1234' })).json()) as {
    data: Parameters<typeof headersOf>[0];
  };
  const path = `/order/store/${data.stores[0]?.code}/count`;
  // The second server of this test run continues the shops' codes; a new process would start again with the
  // same ones.
  const after = createApp(file);
  const { status } = await after.request('/homedelivery/v1/reststoretype/', { headers: headersOf(data) });
  expect([(await before.request(path, { headers: headersOf(data) })).status, status]).toEqual([200, 200]);
  rmSync(folder, { recursive: true });
});
