import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { clientMessage, getSOAErrorText } from '@/core/api/failures';
import { app, type Call, type Calls, file, retailer } from './testing';

/** Calls all endpoint functions of the app against the demo marketplace, so that the two can't drift apart. */

const mockPhone = { token: '', access: '', id: '', code: '' };
jest.mock('@/core/storage/appStorage', () => ({
  get: async () => ({ token: mockPhone.token, access_token: mockPhone.access, retailerId: mockPhone.id }),
  getRetailerId: async () => mockPhone.id,
  getCode: async () => mockPhone.code,
}));
jest.mock('@/core/api/sendForm', () => ({ sendForm: (url: string, sending: object) => fetch(url, sending) }));

/** The exports of each service's `calls.ts`. Every function of the listed `modules` has to be called. */
const services: { calls: Calls; modules?: object[] }[] = readdirSync(join(__dirname, 'services'))
  .map((folder) => join(__dirname, 'services', folder, 'calls.ts'))
  .filter(existsSync)
  .map((path) => require(path));

interface Sent extends RequestInit {
  name: string;
  url: string;
  headers: Record<string, string>;
}

/** Runs the calls of every service, each as a new retailer. `before` gets each request before it is sent. */
async function doEverything(before: (sent: Sent) => Promise<void> = async () => {}) {
  const called = new Set<unknown>();
  const call: Call = async (endpoint, ...given) => {
    called.add(endpoint);
    let sent: Sent | undefined;
    globalThis.fetch = (async (url: string, options: Sent) => {
      sent = { ...options, name: endpoint.name, url };
      await before(sent);
      return app.request(url, options);
    }) as never;
    const answer = await endpoint(...given);
    if (!answer.ok)
      throw new Error(`${endpoint.name}, ${sent?.method} ${sent?.url}: ${JSON.stringify(answer.failure)}`);
    return answer.data;
  };

  for (const { calls } of services) {
    const who = await retailer();
    const { token, access_token: access, retailer: account } = who.session;
    const phone = Object.assign(mockPhone, { token, access, id: String(account.id), code: String(who.code) });
    await calls(call, { ...who, phone });
  }
  return called;
}

/** Sends a changed copy of a request. Returns the status if the app can read the error. */
async function refusalOf(sent: Sent, changes: Partial<Sent>) {
  const { url, ...options } = { ...sent, ...changes };
  const response = await app.request(url, options);
  const failure = { kind: 'refused', status: response.status, body: await response.json() } as const;
  const read = /\/(homedelivery|papi|auxiliaryservice)\//.test(url) ? clientMessage : getSOAErrorText;
  return read(failure) ? response.status : `${response.status} without a reason`;
}

/** Sends a changed copy of every request, and returns the results that differ from the expected status. */
async function unexpected(status: number, change: (sent: Sent) => Partial<Sent> | false) {
  const answers: Record<string, number | string> = {};
  let tried = 0;
  await doEverything(async (sent) => {
    const changes = change(sent);
    if (!changes) return;
    tried++;
    const answered = await refusalOf(sent, changes);
    if (answered !== status) answers[sent.name] = answered;
  });
  expect(tried).toBeGreaterThan(0);
  return answers;
}

test('every endpoint function is answered', async () => {
  const called = await doEverything();
  const exported = services.flatMap(({ modules = [] }) =>
    modules.flatMap((module) => Object.entries(module)),
  );
  const uncalled = exported.filter(([, value]) => typeof value === 'function' && !called.has(value));
  expect(exported.length).toBeGreaterThan(0);
  expect(
    uncalled.map(([name]) => `${name}: call it in the calls.ts of its service in demo/services`),
  ).toEqual([]);
});

test('a made-up token opens only what is asked before the sign-in', async () => {
  const open = await unexpected(
    401,
    ({ headers }) => !!headers?.Authorization && { headers: { ...headers, Authorization: 'Token made-up' } },
  );
  expect(Object.keys(open)).toEqual(['deviceLog', 'utmLeads']);
});

test.each([
  ['x-access-token', 401],
  ['retailer-id', 403],
])('the newer services refuse a wrong %s', async (header, status) => {
  const change = ({ headers }: Sent) =>
    !!headers?.['x-access-token'] && { headers: { ...headers, [header]: '1' } };
  expect(await unexpected(status, change)).toEqual({});
});

test.each(['url', 'body'] as const)('another retailer’s shop in the %s is refused', async (place) => {
  const other = String((await retailer()).code);
  const change = (sent: Sent) => {
    const value = sent[place];
    const own = new RegExp(`\\b${mockPhone.code}\\b`, 'g');
    if (sent.name === 'productExports' && value instanceof FormData) {
      const body = new FormData();
      body.append('file', JSON.stringify(file('text/csv')));
      body.append('storeId', other);
      return { body };
    }
    // The leads endpoint needs no sign-in, and the verification call has no body.
    if (place === 'body' && ['utmLeads', 'verificationCall'].includes(sent.name)) return false;
    return (
      !!mockPhone.code &&
      typeof value === 'string' &&
      own.test(value) && { [place]: value.replace(own, other) }
    );
  };
  expect(await unexpected(403, change)).toEqual({});
});

test.each([
  ['cut off', '{"products":[', 400],
  ['too large', JSON.stringify({ text: 'x'.repeat(1_100_000) }), 413],
])('a body that is %s is refused', async (_, body, status) => {
  expect(await unexpected(status, (sent) => typeof sent.body === 'string' && { body })).toEqual({});
});

test.each([
  ['/store/wallet/redeem/', 'POST', { eventCode: 'constructor' }],
  ['/homedelivery/v1/store/', 'PATCH', { kyc: null }],
])('%s refuses %s %j', async (path, method, body) => {
  const { ask, code } = await retailer();
  expect((await ask(method, path + code, body)).status).toBe(400);
});
