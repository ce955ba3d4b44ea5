import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as appAnalytics from '@/core/services/appAnalytics';
import * as attributionTracking from '@/core/services/attributionTracking';
import { attributionEvents, funnelEvents } from '@/core/services/eventNames';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { profileUpdateRequest } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';

/** Tells the services that follow a shop's set-up. Only the attribution takes the details. */
export function trackProductsAdded(details?: TrackingRecord) {
  adsAppEvents.logEvent(funnelEvents.PRODUCTS_ADDED);
  appAnalytics.logEvent(funnelEvents.PRODUCTS_ADDED);
  attributionTracking.logEvent(attributionEvents.PRODUCTS_ADDED, details);
}

/** For after an add: ticks off that step of a shop that is being set up, and answers whether it was still open. */
export function useProductAddStage() {
  const dispatch = useDispatch();
  const isOpenStep = useMain(
    ({ profile }) => profile !== null && !profile.setupCompleted && !profile.setupStages?.productAdd,
  );

  return function markProductAdd() {
    if (isOpenStep) dispatch(profileUpdateRequest({ setupStages: { productAdd: true } }));
    return isOpenStep;
  };
}
