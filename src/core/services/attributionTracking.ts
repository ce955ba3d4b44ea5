import type { Profile } from '@/core/api/types/account';
import { outsideClient, type TrackingRecord } from './outsideClient';

const attribution = outsideClient('attribution');

export function initiateAttribution() {
  attribution.report('start');
}

export function startAttributionSession(profile: Profile) {
  attribution.setUser(profile.code);
  attribution.report('login');
}

export function endAttributionSession() {
  attribution.setUser(undefined);
}

export function logEvent(name = '', details?: TrackingRecord) {
  attribution.report('event', name, details);
}

export function logAttributionRevenueEvent(
  name = '',
  currency: string,
  amount: number,
  details: TrackingRecord = {},
) {
  attribution.report('revenue', name, { currency, amount, details });
}
