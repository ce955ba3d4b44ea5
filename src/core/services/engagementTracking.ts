import { createChannel, type PushMessage, showNotification } from '@/platform/notifications';
import { engagementEvents } from './eventNames';
import { marketingLogEvent } from './marketingClient';
import { NotificationChannels } from './notificationChannels';
import { outsideClient, type TrackingRecord } from './outsideClient';

/** The event of a press: button, screen and any further fields. */
export type ButtonClickEvent = TrackingRecord & { button?: string; screen?: string };
export type ScreenLoadEvent = TrackingRecord & { screen?: string };

const engagement = outsideClient('engagement');

export function logEvent(name: string, properties?: TrackingRecord) {
  engagement.report('event', name, properties);
}

export function logButtonClick(event: ButtonClickEvent) {
  logEvent(engagementEvents.BUTTON_CLICK, event);
  marketingLogEvent(engagementEvents.BUTTON_CLICK, event);
}

export function logScreenLoad(event: ScreenLoadEvent) {
  logEvent(engagementEvents.SCREEN_LOAD, event);
}

export function onUserLogin(login: { identity: string | number }) {
  engagement.setUser(login.identity);
  engagement.report('login', undefined, login);
}

/** The engagement service sends the push messages and needs the phone's token for that. */
export function reportPushToken(token: string) {
  engagement.report('pushToken', undefined, { token });
}

export function onUserLogout() {
  engagement.report('logout');
  engagement.setUser(undefined);
}

export function createNotificationChannel() {
  for (const channel of NotificationChannels) createChannel(channel).catch(() => undefined);
}

/**
 * Shows a push message by its fields `heading`, `text` and `channel`. It must not use `title` or `message`:
 * Android shows messages with those by itself while the app is closed, so they would appear twice.
 */
export async function renderPushMessage({ id, data = {} }: PushMessage) {
  const { heading = '', text = '', channel } = data;
  // On a channel that doesn't exist, the message would lack the app's sound.
  const known = NotificationChannels.find((each) => each.id === channel) ?? NotificationChannels[0];
  if (heading || text) await showNotification({ id, title: heading, text, channelId: known?.id, data });
}
