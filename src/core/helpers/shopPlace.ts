import type { Profile } from '@/core/api/types/account';

/** The shop's town or area and its PIN code, or an empty text if neither town nor area is known. */
export function shopPlace({ city, locality, pinCode }: Partial<Profile>): string {
  const place = city || locality;
  return place ? [place, pinCode].filter(Boolean).join(' · ') : '';
}
