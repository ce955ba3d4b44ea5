import type { Profile } from '@/core/api/types/account';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as appAnalytics from '@/core/services/appAnalytics';
import * as attributionTracking from '@/core/services/attributionTracking';
import { attributionEvents, funnelEvents } from '@/core/services/eventNames';

const MILESTONES = {
  businessDetail: 'BUSINESS_DETAILS_SUBMITTED',
  deliveryDetail: 'DELIVERY_DETAILS_SUBMMITTED',
} as const;

/** Reports a step of the shop's set-up, unless it was already done before this save. */
export function reportIfFirstDone(step: keyof typeof MILESTONES, before: Profile) {
  if (before.setupCompleted || before.setupStages?.[step]) return;
  const milestone = MILESTONES[step];
  adsAppEvents.logEvent(funnelEvents[milestone]);
  appAnalytics.logEvent(funnelEvents[milestone]);
  attributionTracking.logEvent(attributionEvents[milestone]);
}
