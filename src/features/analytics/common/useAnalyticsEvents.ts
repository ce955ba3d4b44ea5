import { logEvent } from '@/core/services/engagementTracking';
import { screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { useShop } from './useShop';

/** The page under which the marketing service counts an event. */
export type EventPage = string | typeof NO_PAGE;
export const NO_PAGE = null;

/** Reports what the retailer does here to the engagement and the marketing service, with the shop. */
export function useAnalyticsEvents(page: EventPage = screenNames.SALES) {
  const { code, displayName } = useShop();

  return function track(name: string, ownFields: TrackingRecord = {}) {
    const fields = { Store_Id: code, Store_Name: displayName, ...ownFields };
    logEvent(name, fields);
    weLogEvent({ BUTTON: name, ...(page !== NO_PAGE && { Page: page }), ...fields });
  };
}
