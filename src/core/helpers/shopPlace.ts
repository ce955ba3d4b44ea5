import type { Profile } from '../api/types/account';

/** Where the shop is, in one line, or nothing when neither town nor area is known. */
export function shopPlace({ city, locality, pinCode }: Partial<Profile>): string {
  const place = city || locality;
  return place ? [place, pinCode].filter(Boolean).join(' · ') : '';
}
