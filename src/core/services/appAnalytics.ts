import { outsideClient, type TrackingRecord } from './outsideClient';

const analytics = outsideClient('analytics');

export function setUserID(id: string | number | undefined) {
  analytics.setUser(id);
}

export function logEvent(name: string, parameters?: TrackingRecord) {
  analytics.report('event', name, parameters);
}
