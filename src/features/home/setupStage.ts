import type { Profile } from '@/core/api/types/account';

/** The next stage of a shop's set-up. Its name is also the text key of its title. */
export type SetupStage = 'ADD_IMPORTANT_DETAILS' | 'ADD_PRODUCTS' | 'ADD_CUSTOMERS';

export function setupStage(profile: Profile): SetupStage | null {
  const { businessDetail, deliveryDetail, productAdd, customerAdd } = profile.setupStages ?? {};
  if (!businessDetail || !deliveryDetail) return 'ADD_IMPORTANT_DETAILS';
  if (!productAdd) return 'ADD_PRODUCTS';
  return customerAdd ? null : 'ADD_CUSTOMERS';
}

/** Whether the set-up is complete and the shop only has to be launched. */
export function isReadyToLaunch(profile: Profile): boolean {
  const isSetUp = setupStage(profile) === null && profile.setupStages?.bankDetail === true;
  return isSetUp && !profile.setupCompleted;
}

/** Whether the shop is launched but not yet open to customers. */
export function isInReview(profile: Profile): boolean {
  return profile.setupCompleted === true && !profile.onHomeDelivery;
}

export const SETUP_STEPS = 6;

/** How many set-up steps are done. */
export function setupSteps(profile: Profile): number {
  const { businessDetail, deliveryDetail, bankDetail, productAdd, customerAdd } = profile.setupStages ?? {};
  const isVerified = profile.kyc?.status === 'COMPLETED';
  return [isVerified, businessDetail, deliveryDetail, bankDetail, productAdd, customerAdd].filter(Boolean)
    .length;
}
