import { chatPage, identifyUser, launchFAQs, resetUser, showMessage, updateUser } from './supportChat';

const opened = () => {
  const { pathname, searchParams } = new URL(chatPage.get() ?? '');
  return { page: pathname.split('/').at(-1), ...Object.fromEntries(searchParams) };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the support team learns who writes, and forgets it at the sign-out', async () => {
  const fetch = jest.fn().mockResolvedValue({ ok: true, status: 200, text: async () => '{}' });
  globalThis.fetch = fetch;
  identifyUser(4711);
  updateUser({ code: 4711, displayName: 'Ganesh Kirana', email: '', assignedRam: 'Sneha' });
  showMessage();
  expect(opened()).toEqual({ page: 'conversations', tags: 'retailer', user: '4711' });
  resetUser();
  expect(chatPage.get()).toBeNull();
  showMessage();
  expect(opened()).not.toHaveProperty('user');

  await jest.runOnlyPendingTimersAsync();
  const { events } = JSON.parse(fetch.mock.calls[0][1].body);
  const sentBy = { userId: '4711', at: expect.any(String) };
  expect(events).toEqual([
    { ...sentBy, operation: 'identify' },
    {
      ...sentBy,
      operation: 'user',
      properties: { firstName: 'Ganesh Kirana', email: '', phoneCountryCode: '+91' },
    },
    { ...sentBy, operation: 'properties', properties: { epcode: 4711, assignedRam: 'Sneha' } },
    { ...sentBy, operation: 'reset' },
  ]);
});

test.each([
  ['Ganesh & Sons', 'Ganesh & Sons'],
  ['', 'User'],
])('the frequent questions of the shop "%s" are titled "%s"', (name, title) => {
  launchFAQs(name);
  expect(opened()).toMatchObject({ page: 'faqs', title, tags: 'retailer,b2b', categories: 'grid' });
});
