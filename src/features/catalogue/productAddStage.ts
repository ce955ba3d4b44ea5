import { useStore } from 'react-redux';
import { storeProfile } from '@/core/api/accountApi';
import { useSaveProfile } from '@/core/hooks/useSaveProfile';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as appAnalytics from '@/core/services/appAnalytics';
import * as attributionTracking from '@/core/services/attributionTracking';
import { attributionEvents, funnelEvents } from '@/core/services/eventNames';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { useMain } from '@/core/state/hooks';
import type { RootState } from '@/core/state/store';

const TICKED = { setupStages: { productAdd: true } };

/**
 * Reports to the tracking services that the shop has added products. Only the attribution service gets the details.
 */
export function trackProductsAdded(details?: TrackingRecord) {
  adsAppEvents.logEvent(funnelEvents.PRODUCTS_ADDED);
  appAnalytics.logEvent(funnelEvents.PRODUCTS_ADDED);
  attributionTracking.logEvent(attributionEvents.PRODUCTS_ADDED, details);
}

/**
 * Marks the step "products added" of the shop's set-up as done. This is about the shop that got the products, even
 * if the retailer has switched to another shop since.
 */
export function useProductAddStage() {
  const store = useStore<RootState>();
  const saveProfile = useSaveProfile();
  const profile = useMain((main) => main.profile);
  const signOuts = useMain((main) => main.signOuts);
  const isSameRetailer = () => store.getState().main.signOuts === signOuts;

  /** Returns whether the server has saved it. */
  async function tickProductAdd(): Promise<boolean> {
    if (!profile || !isSameRetailer()) return false;
    const isChosen = store.getState().main.profile?.code === profile.code;
    if (isChosen) return (await saveProfile(TICKED)) !== null;
    return (await storeProfile('PATCH', TICKED, profile.code)).ok;
  }

  /** Returns whether the step was still open. */
  function markProductAdd(): boolean {
    const isOpenStep = profile !== null && !profile.setupCompleted && !profile.setupStages?.productAdd;
    if (!isOpenStep || !isSameRetailer()) return false;
    void tickProductAdd();
    return true;
  }

  return { tickProductAdd, markProductAdd };
}
