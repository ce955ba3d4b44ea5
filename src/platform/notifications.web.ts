import { androidId } from './device';
import type { AppNotification, NotificationChannel, PushMessage } from './notifications';

/** A message as the marketplace sends it; only phones get their ids from the messaging service. */
type SentMessage = Partial<PushMessage>;

let hearMessage: (message: PushMessage) => Promise<void> = async () => {};
let hearPress: (data: Record<string, unknown>) => void = () => {};
let waiting: { address: string; source: EventSource } | null = null;
const shown = new Map<string, Notification>();

const isPossible = () => 'Notification' in window;

/** Browsers have no channels: every notification sounds as the retailer has set the browser. */
export async function createChannel(_channel: NotificationChannel): Promise<void> {}

export async function showNotification({ id, title, text, data }: AppNotification): Promise<void> {
  if (!(await isNotifyingAllowed())) return;
  const notification = new Notification(title, { body: text, tag: id });
  notification.onclick = () => {
    window.focus();
    hearPress(data ?? {});
  };
  shown.set(id, notification);
}

export async function hideNotification(id: string): Promise<void> {
  shown.get(id)?.close();
  shown.delete(id);
}

export async function isNotifyingAllowed(): Promise<boolean> {
  return isPossible() && Notification.permission === 'granted';
}

export async function askToNotify(): Promise<boolean> {
  return isPossible() && (await Notification.requestPermission()) === 'granted';
}

export async function getPushToken(): Promise<string> {
  return androidId();
}

export async function onNewPushToken(_hear: (token: string) => void): Promise<void> {}

export async function dropPushToken(): Promise<void> {
  waitForMessagesAt(null);
}

export function onPushMessage(hear: (message: PushMessage) => Promise<void>): void {
  hearMessage = hear;
}

export function waitForMessagesAt(address: string | null): void {
  if (waiting?.address === address) return;
  waiting?.source.close();
  waiting = address ? { address, source: new EventSource(address) } : null;
  waiting?.source.addEventListener('message', ({ data, timeStamp }) => {
    const message: SentMessage = JSON.parse(data);
    void hearMessage({ id: String(timeStamp), ...message });
  });
}

export async function onNotificationPress(hear: (data: Record<string, unknown>) => void): Promise<void> {
  hearPress = hear;
}
