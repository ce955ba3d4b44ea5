import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { getHeldRegistration, setHeldRegistration } from '@/core/storage/appStorage';
import { type Details, kycOf } from './details';
import type { DetailsForm } from './useDetailsForm';

/**
 * Keeps the form while the retailer takes a photo or looks something up in another app. A phone with little memory ends
 * this one meanwhile, and on a bad line not all that was typed has been saved.
 */
export function useHeldDetails({ profile, details, restore }: DetailsForm) {
  const status = kycOf(profile).status || '';
  const hold = useEffectEvent((isAway: boolean) => {
    void setHeldRegistration(isAway ? { shop: profile.code, status, details } : null);
  });
  const bringBack = useEffectEvent(async () => {
    const held = await getHeldRegistration<Details>();
    if (!held) return;
    void setHeldRegistration(null);
    const isSameShop = String(held.shop) === String(profile.code);
    if (isSameShop && held.status === status) restore(held.details);
  });
  useEffect(() => {
    void bringBack();
    const app = AppState.addEventListener('change', (state) => hold(state !== 'active'));
    return () => app.remove();
  }, []);
}
