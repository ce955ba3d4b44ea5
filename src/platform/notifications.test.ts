import * as expoNotifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import {
  createChannel,
  onNotificationPress,
  onPushMessage,
  type PushMessage,
  showNotification,
} from './notifications';

jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
const phone = jest.mocked(expoNotifications);

test('a push message arrives with its own data and an id by which it can be taken away', async () => {
  const received: PushMessage[] = [];
  onPushMessage(async (message) => void received.push(message));
  const [, receive] = jest.mocked(defineTask).mock.calls[0] ?? [];
  const arrive = (data: object) =>
    receive?.({ data, error: null, executionInfo: { eventId: '', taskName: '' } });
  await arrive({ messageId: 'm1', data: { heading: 'New order', dataString: undefined } });
  await arrive({ messageId: 'm2', data: { tag: 'order-7', heading: 'Cancelled' } });
  await arrive({ messageId: 'm3' });
  expect(received).toEqual([
    { id: 'm1', data: { heading: 'New order' } },
    { id: 'order-7', data: { tag: 'order-7', heading: 'Cancelled' } },
    { id: 'm3', data: undefined },
  ]);
});

test('notifications of our own show while the app is in front, those of a push message only once', async () => {
  onPushMessage(async () => undefined);
  await new Promise(process.nextTick);
  const decide = phone.setNotificationHandler.mock.calls[0]?.[0]?.handleNotification;
  const showing = async (trigger: object) =>
    (await decide?.({ date: 0, request: { trigger } } as never))?.shouldShowBanner;
  expect(await showing({ type: 'push' })).toBe(false);
  expect(await showing({ channelId: 'beep' })).toBe(true);
});

test('a notification goes to its channel, which has the phone’s middle importance', async () => {
  await createChannel({
    id: 'beep',
    name: 'Beep',
    description: '',
    importance: 3,
    badge: true,
    sound: 'beep.mp3',
  });
  expect(phone.setNotificationChannelAsync).toHaveBeenCalledWith('beep', {
    name: 'Beep',
    description: '',
    importance: jest.requireActual('expo-notifications/build/NotificationChannelManager.types')
      .AndroidImportance.DEFAULT,
    showBadge: true,
    sound: 'beep.mp3',
  });
  await showNotification({ id: 'm1', title: 'New order', text: '₹250', channelId: 'beep' });
  expect(phone.scheduleNotificationAsync).toHaveBeenCalledWith(
    expect.objectContaining({ identifier: 'm1', trigger: { channelId: 'beep' } }),
  );
});

test('a press is received, also the one that started the app', async () => {
  const press = (data: object) => ({ notification: { request: { content: { data } } } }) as never;
  Object.assign(phone, { getLastNotificationResponse: () => press({ channelUrl: 'first' }) });
  const handler = jest.fn();
  await onNotificationPress(handler);
  phone.addNotificationResponseReceivedListener.mock.calls[0]?.[0](press({ channelUrl: 'second' }));
  expect(handler.mock.calls).toEqual([[{ channelUrl: 'first' }], [{ channelUrl: 'second' }]]);
});
