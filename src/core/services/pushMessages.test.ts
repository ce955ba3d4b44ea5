import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState, type AppStateStatus } from 'react-native';
import * as notifications from '@/platform/notifications';
import { reportPushToken } from './engagementTracking';
import {
  displayNotification,
  handleBackgroundMessages,
  initiatePushMessaging,
  stopPushMessaging,
} from './pushMessages';

const mockRenewals: ((token: string) => void)[] = [];
jest.mock('@/platform/notifications', () => ({
  showNotification: jest.fn(),
  hideNotification: jest.fn(),
  hideAllNotifications: jest.fn(async () => undefined),
  onPushMessage: jest.fn(),
  onNotificationPress: jest.fn(async () => undefined),
  isNotifyingAllowed: jest.fn(async () => false),
  askToNotify: jest.fn(async () => true),
  getPushToken: jest.fn(async () => 'phone-1'),
  onNewPushToken: async (onToken: (token: string) => void) => void mockRenewals.push(onToken),
  dropPushToken: jest.fn(async () => undefined),
  waitForMessagesAt: jest.fn(),
}));
const mockOpen = jest.fn();
jest.mock('@/core/navigation/links', () => ({ openPressedLink: (url: string) => mockOpen(url) }));
jest.mock('./engagementTracking', () => ({
  ...jest.requireActual('./engagementTracking'),
  reportPushToken: jest.fn(),
}));
const phone = jest.mocked(notifications);
const onStateChange: ((state: AppStateStatus) => void)[] = [];
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  onStateChange.push(listener);
  return { remove: jest.fn() };
});
const storedToken = () => AsyncStorage.getItem('fcmtoken');

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

test('the retailer is asked once, and messages then show with what they bring', async () => {
  await initiatePushMessaging(4711);
  await initiatePushMessaging(4711);
  expect(phone.askToNotify).toHaveBeenCalledTimes(1);
  expect(await storedToken()).toBe('"phone-1"');

  const data = { heading: 'New order', text: '₹250', channel: 'beep' };
  await displayNotification({ id: 'm1', data });
  expect(phone.showNotification).toHaveBeenCalledWith({
    id: 'm1',
    title: 'New order',
    text: '₹250',
    channelId: 'beep',
    data,
  });
});

test.each([[{}], [{ channel: 'lottery' }]])('a message with %j goes to the usual channel', async (named) => {
  await initiatePushMessaging(4711);
  await displayNotification({ id: 'm1', data: { heading: 'New order', ...named } });
  expect(phone.showNotification.mock.calls).toMatchObject([[{ channelId: 'kirovo_partner' }]]);
});

test('the service that sends the messages gets the token at each login and renewal, until the sign-out', async () => {
  await initiatePushMessaging(4711);
  await initiatePushMessaging(4712);
  for (const listener of mockRenewals) listener('phone-2');
  stopPushMessaging();
  for (const listener of mockRenewals) listener('phone-3');
  expect(jest.mocked(reportPushToken).mock.calls).toEqual([['phone-1'], ['phone-1'], ['phone-2']]);
});

test('a token that changed while the app was closed is noticed, and a phone that names none keeps the last', async () => {
  await initiatePushMessaging(4711);
  phone.getPushToken.mockResolvedValueOnce('phone-2');
  await initiatePushMessaging(4711);
  phone.getPushToken.mockRejectedValueOnce(new Error('No network'));
  await initiatePushMessaging(4711);
  expect(await storedToken()).toBe('"phone-2"');
  expect(phone.askToNotify).toHaveBeenCalledTimes(1);
});

test('a press opens the link that the message brought', () => {
  handleBackgroundMessages();
  const [press] = phone.onNotificationPress.mock.calls[0] ?? [];
  press?.({ heading: 'Good morning' });
  press?.({ link: 'dravik-partner://orders/7' });
  expect(mockOpen.mock.calls).toEqual([['dravik-partner://orders/7']]);
});

test('a refusal keeps no token, and the next start asks again', async () => {
  phone.askToNotify.mockResolvedValueOnce(false);
  await initiatePushMessaging(4711);
  expect(await storedToken()).toBeNull();
  await initiatePushMessaging(4711);
  expect(await storedToken()).toBe('"phone-1"');
});

test('who allows notifications later, in the phone’s settings, gets them without a new start', async () => {
  phone.askToNotify.mockResolvedValueOnce(false);
  await initiatePushMessaging(4711);
  phone.isNotifyingAllowed.mockResolvedValueOnce(true);
  for (const listener of onStateChange) listener('active');
  await new Promise(setImmediate);
  expect(await storedToken()).toBe('"phone-1"');
  expect(reportPushToken).toHaveBeenCalledTimes(1);
  expect(phone.askToNotify).toHaveBeenCalledTimes(1);
});

test.each([
  ['of the chat service', { sendbird: '', heading: 'Hello' }],
  ['without data', undefined],
])('a message %s is not shown', async (_, data) => {
  await initiatePushMessaging(4711);
  await displayNotification({ id: 'm2', data });
  expect(phone.showNotification).not.toHaveBeenCalled();
});

test('after a sign-out, even in the middle of the set-up, nothing reaches the next person', async () => {
  let give: (token: string) => void = () => undefined;
  phone.getPushToken.mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
  const settingUp = initiatePushMessaging(4711);
  await new Promise(process.nextTick);
  stopPushMessaging();
  give('phone-1');
  await settingUp;
  expect(phone.dropPushToken).toHaveBeenCalled();
  expect(await storedToken()).toBeNull();
  await displayNotification({ id: 'm3', data: { heading: 'Settlement paid' } });
  expect(phone.showNotification).not.toHaveBeenCalled();
});
