import type * as RemoteConfig from './remoteConfig';

let settings: Record<string, string> | null;
const fetch = jest.fn(async () => {
  if (!settings) throw new TypeError('Network request failed');
  return { ok: true, status: 200, text: async () => JSON.stringify(settings) };
});

/** Loads the module anew, as at the start of the app, with nothing fetched yet. */
function start(given: typeof settings): typeof RemoteConfig {
  settings = given;
  fetch.mockClear();
  globalThis.fetch = fetch as never;
  let module: typeof RemoteConfig | undefined;
  jest.isolateModules(() => {
    module = require('./remoteConfig');
  });
  return module as typeof RemoteConfig;
}

test('the settings of the service hold as a whole', async () => {
  const config = start({
    refer_earn_meta: '{"discountAmount":250}',
    free_sms_meta: '{"freeSmsStrNew":{"en":"50 Free SMS"}}',
    sign_up_banner: '{"img":"https://pictures.example/diwali.jpg"}',
    order_cancellation_reason: '[{"id":2,"value":"OTHER","displayText":{"en":"Other"}}]',
  });
  expect(await config.getRefferalMeta()).toBe(250);
  expect(await config.getFreeSmsMeta()).toEqual({ freeSmsStrNew: { en: '50 Free SMS' } });
  expect(await config.getSignUpBanner()).toEqual('https://pictures.example/diwali.jpg');
  expect(await config.getCancellationReasons()).toHaveLength(1);
  expect(fetch).toHaveBeenCalledTimes(1);
});

test.each([
  ['the service has no settings', {}],
  [
    'they cannot be read or lack what they are for',
    {
      refer_earn_meta: '{}',
      bonus_order_meta: 'soon',
      free_sms_meta: '',
      sign_up_banner: '{}',
      order_cancellation_reason: 'null',
    },
  ],
  ['they are empty', { bonus_order_meta: '{}', free_sms_meta: '{}', order_cancellation_reason: '[]' }],
  ['they are of another kind', { bonus_order_meta: '3', order_cancellation_reason: '{"id":1}' }],
  ['there is no connection', null],
])('the built-in ones hold when %s', async (_, given) => {
  const config = start(given);
  expect(await config.getRefferalMeta()).toBe(100);
  expect(await config.getBonusOrderMeta()).toEqual({});
  expect(await config.getCancellationReasons()).toEqual([]);
  expect((await config.getFreeSmsMeta()).freeSmsInfoStr).toMatchObject({
    mr: '100 SMS will be reset every day',
  });
  expect(await config.getSignUpBanner()).toBe(config.builtInSignUpBanner);
});

test('the settings are asked for again after three minutes, and the last ones hold without an answer', async () => {
  jest.useFakeTimers();
  const config = start({ refer_earn_meta: '{"discountAmount":250}' });
  await config.initiateRemoteConfig();
  settings = { refer_earn_meta: '{"discountAmount":300}' };
  jest.advanceTimersByTime(179_999);
  expect(await config.getRefferalMeta()).toBe(250);
  jest.advanceTimersByTime(1);
  expect(await config.getRefferalMeta()).toBe(300);
  settings = null;
  jest.advanceTimersByTime(180_000);
  expect(await config.getRefferalMeta()).toBe(300);
  jest.useRealTimers();
});
