import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { getHeldRegistration, setHeldRegistration } from '@/core/storage/appStorage';
import { type Details, detailsOf, kycOf } from './details';
import type { DetailsForm } from './useDetailsForm';

/**
 * Keeps the form while the retailer takes a photo or looks something up in another app. A phone with little memory ends
 * this one meanwhile, and on a bad line not all that was typed has been saved.
 */
export function useHeldDetails({ profile, details, restore }: DetailsForm) {
  const status = kycOf(profile).status || '';
  const hold = useEffectEvent((isAway: boolean) => {
    // What is saved may change meanwhile: a new photo goes on uploading, or another phone corrects a name.
    const saved = detailsOf(profile, []);
    const unsaved = Object.fromEntries(
      Object.entries(details).filter(([field, value]) => value !== saved[field as keyof Details]),
    );
    void setHeldRegistration(isAway ? { shop: profile.code, status, details: unsaved } : null);
  });
  const bringBack = useEffectEvent(async () => {
    const held = await getHeldRegistration<Partial<Details>>();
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
