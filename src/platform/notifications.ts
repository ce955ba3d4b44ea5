import type { NotificationResponse } from 'expo-notifications';
import { defineTask, type TaskManagerTaskBody } from 'expo-task-manager';

export interface NotificationChannel {
  id: string;
  name: string;
  description: string;
  /** The phone's own level, 0 to 5. */
  importance: number;
  badge: boolean;
  sound: string;
}

export type PushData = Record<string, string>;

export interface PushMessage {
  id: string;
  data?: PushData;
}

export interface AppNotification {
  /** A notification takes the place of the one with the same id. */
  id: string;
  title: string;
  text: string;
  channelId?: string;
  data?: PushData;
}

const PUSH_TASK = 'push-messages';

const load = () => import('expo-notifications');

export async function createChannel(channel: NotificationChannel): Promise<void> {
  const { id, name, description, importance, badge, sound } = channel;
  const { setNotificationChannelAsync } = await load();
  // This package counts the phone's levels from 2 on.
  await setNotificationChannelAsync(id, {
    name,
    description,
    importance: importance + 2,
    showBadge: badge,
    sound,
  });
}

export async function showNotification(notification: AppNotification): Promise<void> {
  const { id, title, text, channelId, data } = notification;
  const { scheduleNotificationAsync } = await load();
  await scheduleNotificationAsync({
    identifier: id,
    content: { title, body: text, data },
    trigger: channelId ? { channelId } : null,
  });
}

export async function hideNotification(id: string): Promise<void> {
  await (await load()).dismissNotificationAsync(id);
}

export async function isNotifyingAllowed(): Promise<boolean> {
  return (await (await load()).getPermissionsAsync()).granted;
}

export async function askToNotify(): Promise<boolean> {
  return (await (await load()).requestPermissionsAsync()).granted;
}

/** The address of this phone at the push messaging service. */
export async function getPushToken(): Promise<string> {
  return String((await (await load()).getDevicePushTokenAsync()).data);
}

export async function onNewPushToken(hear: (token: string) => void): Promise<void> {
  (await load()).addPushTokenListener(({ data }) => hear(String(data)));
}

/** Makes the phone forget its address, so that nothing sent to it arrives any more. */
export async function dropPushToken(): Promise<void> {
  await (await load()).unregisterForNotificationsAsync();
}

/**
 * Every push message, once: in front, in the background and while the app is closed. Call it when the app's
 * code is loaded, because the phone may have started the app for a message alone.
 */
export function onPushMessage(hear: (message: PushMessage) => Promise<void>): void {
  defineTask(PUSH_TASK, ({ data: message }: TaskManagerTaskBody<{ messageId?: string; data?: object }>) => {
    const { dataString: _, ...data } = (message.data ?? {}) as PushData;
    return hear({ id: data.tag ?? message.messageId ?? '', data: message.data && data });
  });
  void load()
    .then(async ({ registerTaskAsync, setNotificationHandler }) => {
      setNotificationHandler({
        handleNotification: async ({ request }) => {
          // A push message that brings its own notification is shown by its listener, like all the others.
          const isOurs = (request.trigger as { type?: string } | null)?.type !== 'push';
          return {
            shouldShowBanner: isOurs,
            shouldShowList: isOurs,
            shouldPlaySound: isOurs,
            shouldSetBadge: isOurs,
          };
        },
      });
      await registerTaskAsync(PUSH_TASK);
    })
    .catch(() => {});
}

/** The address where a browser waits for messages; a phone has a service of its own for that. */
export function waitForMessagesAt(_address: string | null): void {}

/** A press on one of the app's notifications, with its data. */
export async function onNotificationPress(hear: (data: Record<string, unknown>) => void): Promise<void> {
  const { addNotificationResponseReceivedListener, getLastNotificationResponse } = await load();
  const pressed = ({ notification }: NotificationResponse) => hear(notification.request.content.data ?? {});
  addNotificationResponseReceivedListener(pressed);
  // The press that started the app was told before anybody listened.
  const first = getLastNotificationResponse();
  if (first) pressed(first);
}
