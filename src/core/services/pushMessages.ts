import { OUTSIDE_SERVICES } from '@/core/config';
import * as appStorage from '@/core/storage/appStorage';
import * as notifications from '@/platform/notifications';
import { renderPushMessage, reportPushToken } from './engagementTracking';

/** A sign-out may overtake the set-up, which then keeps nothing. */
let isWanted = false;
let hearsOfNewTokens = false;

/** Call it when the app's code is loaded: the phone may have started the app for one message alone. */
export function handleBackgroundMessages() {
  notifications.onPushMessage(displayNotification);
  notifications.onNotificationPress(onBackgroundEventNo).catch(() => undefined);
}

export async function displayNotification(message: notifications.PushMessage) {
  if (!message.data) return;
  // Without a token nobody is signed in: the message was meant for whoever used the phone before.
  const isForNobody = !(await appStorage.getPushToken());
  // The chat service's own app parts would show these; the phone may have put them up by itself.
  if (isForNobody || 'sendbird' in message.data) await notifications.hideNotification(message.id);
  else await renderPushMessage(message);
}

async function onBackgroundEventNo(data: Record<string, unknown>) {
  if (data.channelUrl) await appStorage.setChatData(JSON.stringify(data));
}

/** Lets messages for the shop reach this phone. The retailer is asked once; a failure waits for the next start. */
export async function initiatePushMessaging(code: string | number) {
  isWanted = true;
  const { push } = OUTSIDE_SERVICES;
  try {
    notifications.waitForMessagesAt(push && `${push}?code=${encodeURIComponent(code)}`);
    if (!hearsOfNewTokens) {
      hearsOfNewTokens = true;
      await notifications.onNewPushToken(keepToken);
    }
    const known = await appStorage.getPushToken();
    if (known) return await keepToken(known);
    if (!((await notifications.isNotifyingAllowed()) || (await notifications.askToNotify()))) return;
    await keepToken(await notifications.getPushToken());
  } catch (error) {
    console.warn('Push messages are not set up:', error);
  }
}

async function keepToken(token: string) {
  if (!isWanted) return;
  reportPushToken(token);
  await appStorage.setPushToken(token);
}

export function stopPushMessaging() {
  isWanted = false;
  notifications.dropPushToken().catch(() => undefined);
}
