import type { NotificationChannel } from '@/platform/notifications';

const common = { description: '', importance: 3, badge: true };

/** The channels of push messages. The phone's settings show their names, and messages refer to their ids. */
export const NotificationChannels: NotificationChannel[] = [
  { id: 'kirovo_partner', name: 'Kirovo Partner', sound: 'notification.wav', ...common },
  { id: 'channel_pellamapp', name: 'Kirovo', sound: 'notification.wav', ...common },
  { id: 'PriorityNotifications', name: 'Kirovo Partner Priority', sound: 'notification.wav', ...common },
  { id: 'beep', name: 'Beep', sound: 'beep.mp3', ...common },
];
