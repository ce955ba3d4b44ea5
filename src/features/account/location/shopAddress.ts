import type { Profile } from '@/core/api/types/account';
import type { Point } from '@/platform/position';

const TEXTS = ['address', 'buildingName', 'streetName', 'landmark'] as const;
/** About a metre, since the server may store fewer decimals than the map gives. */
const SAME_PLACE_DEGREES = 0.00001;

export type ShopAddressFields = Point & Record<(typeof TEXTS)[number], string>;

/** Whether this address is already saved in the profile. */
export const holdsAddress = (profile: Profile, sent: ShopAddressFields) =>
  TEXTS.every((field) => (profile[field] ?? '').trim() === sent[field].trim()) &&
  Math.abs(Number(profile.latitude) - sent.latitude) < SAME_PLACE_DEGREES &&
  Math.abs(Number(profile.longitude) - sent.longitude) < SAME_PLACE_DEGREES;
