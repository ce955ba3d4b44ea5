import type { Profile } from '@/core/api/types/account';

/** What the owner is asked for next. Each is the text key of its title, too. */
export type SetupStage = 'ADD_IMPORTANT_DETAILS' | 'ADD_PRODUCTS' | 'ADD_CUSTOMERS';

export function setupStage(profile: Profile): SetupStage | null {
  const { businessDetail, deliveryDetail, productAdd, customerAdd } = profile.setupStages ?? {};
  if (!businessDetail || !deliveryDetail) return 'ADD_IMPORTANT_DETAILS';
  if (!productAdd) return 'ADD_PRODUCTS';
  return customerAdd ? null : 'ADD_CUSTOMERS';
}

/** Everything is there, and the owner has only to say so. */
export function isReadyToLaunch(profile: Profile): boolean {
  const isSetUp = setupStage(profile) === null && profile.setupStages?.bankDetail === true;
  return isSetUp && !profile.setupCompleted;
}

/** The owner has launched the shop, and the marketplace has still to let customers in. */
export function isInReview(profile: Profile): boolean {
  return profile.setupCompleted === true && !profile.onHomeDelivery;
}

export const SETUP_STEPS = 6;

/** How many of the six steps are done. */
export function setupSteps(profile: Profile): number {
  const { businessDetail, deliveryDetail, bankDetail, productAdd, customerAdd } = profile.setupStages ?? {};
  const isVerified = profile.kyc?.status === 'COMPLETED';
  return [isVerified, businessDetail, deliveryDetail, bankDetail, productAdd, customerAdd].filter(Boolean)
    .length;
}
