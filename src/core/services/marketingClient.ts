import type { Profile } from '@/core/api/types/account';
import { outsideClient, type TrackingRecord } from './outsideClient';

const marketing = outsideClient('marketing');

const OPT_IN_CHANNELS = ['push', 'in_app', 'email', 'sms', 'whatsapp'];

const PROFILE_ATTRIBUTES = [
  'setupCompleted',
  'isDelivering',
  'code',
  'ownerName',
  'isFraud',
  'storeAddress',
  'knownRetailer',
  'isTestStore',
  'address',
  'whatsappNumber',
  'displayName',
  'completeAddress',
  'createdOn',
];

export function marketingLogEvent(name: string, data: TrackingRecord) {
  marketing.report('event', name, data);
}

export function weLogScreenLoad(screen: string, data: TrackingRecord) {
  marketing.report('screen', screen, data);
}

export function weUserLogin(code: string | number) {
  marketing.setUser(code);
  marketing.report('login');
  for (const channel of OPT_IN_CHANNELS) marketing.report('optIn', channel, { value: true });
}

export function weSetProfile(profile?: Profile | null) {
  if (!profile) return;
  const contact = { phone: profile.phoneNumber, email: profile.email, firstName: profile.displayName };
  for (const [name, value] of Object.entries(contact))
    if (value !== undefined && value !== null) marketing.report('contact', name, { value: String(value) });
  for (const name of PROFILE_ATTRIBUTES) marketing.report('attribute', name, { value: profile[name] });
}

export function weUserLogout() {
  marketing.report('logout');
  marketing.setUser(undefined);
}
