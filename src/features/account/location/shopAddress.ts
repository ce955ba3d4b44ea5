import type { Profile } from '@/core/api/types/account';
import type { Point } from '@/platform/position';

const TEXTS = ['address', 'buildingName', 'streetName', 'landmark'] as const;
/** About a metre: the marketplace may keep fewer decimals than the map gives. */
const SAME_PLACE_DEGREES = 0.00001;

export type ShopAddressFields = Point & Record<(typeof TEXTS)[number], string>;

/** Whether the profile is as a save of this address would leave it. */
export const holdsAddress = (profile: Profile, sent: ShopAddressFields) =>
  TEXTS.every((field) => (profile[field] ?? '').trim() === sent[field].trim()) &&
  Math.abs(Number(profile.latitude) - sent.latitude) < SAME_PLACE_DEGREES &&
  Math.abs(Number(profile.longitude) - sent.longitude) < SAME_PLACE_DEGREES;
