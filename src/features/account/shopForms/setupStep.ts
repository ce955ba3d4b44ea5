import type { Profile } from '@/core/api/types/account';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as appAnalytics from '@/core/services/appAnalytics';
import * as attributionTracking from '@/core/services/attributionTracking';
import { attributionEvents, funnelEvents } from '@/core/services/eventNames';

const MILESTONES = {
  businessDetail: 'BUSINESS_DETAILS_SUBMITTED',
  deliveryDetail: 'DELIVERY_DETAILS_SUBMMITTED',
} as const;

/** Tells of a saved step if it was still open in the set-up of the shop as it was before the save. */
export function reportIfFirstDone(step: keyof typeof MILESTONES, before: Profile) {
  if (before.setupCompleted || before.setupStages?.[step]) return;
  const milestone = MILESTONES[step];
  adsAppEvents.logEvent(funnelEvents[milestone]);
  appAnalytics.logEvent(funnelEvents[milestone]);
  attributionTracking.logEvent(attributionEvents[milestone]);
}
