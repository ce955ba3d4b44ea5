import { path } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { Config } from '@/core/config';
import { getSEOFriendlyURL } from '@/core/helpers/names';

/** The shop's page on the customers' website, as it looks to them, in the language of the retailer. */
export function storePageAddress(profile: Profile, language: string): string {
  const { country, city, locality, storeType, displayName, code } = profile;
  const place = [
    country || 'india',
    city || 'othercities',
    getSEOFriendlyURL(locality || '') || 'otherlocalities',
    getSEOFriendlyURL(storeType?.displayName || '') || 'othercategories',
    `${getSEOFriendlyURL(displayName || '')}-${code}`,
  ];
  // A name of dots alone would climb to another page.
  const page = place.map((name) => path`${name.toLowerCase().replace(/^\.+$/, '')}`).join('/');
  return `${Config.CONSUMER_WEB_URL.toLowerCase()}${page}?b2bStorePreview=true&lang=${language}`;
}
