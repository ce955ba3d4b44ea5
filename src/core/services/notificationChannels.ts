import type { NotificationChannel } from '@/platform/notifications';

const common = { description: '', importance: 3, badge: true };

/** The phone's settings list them by name, and messages name them by id. The sounds come with the app. */
export const NotificationChannels: NotificationChannel[] = [
  { id: 'kirovo_partner', name: 'Kirovo Partner', sound: 'notification.wav', ...common },
  { id: 'channel_pellamapp', name: 'Kirovo', sound: 'notification.wav', ...common },
  { id: 'PriorityNotifications', name: 'Kirovo Partner Priority', sound: 'notification.wav', ...common },
  { id: 'beep', name: 'Beep', sound: 'beep.mp3', ...common },
];
