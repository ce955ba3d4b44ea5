import { path } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { Config } from '@/core/config';
import { getSEOFriendlyURL } from '@/core/helpers/names';

/** The address of the shop's page on the customers' website, in the retailer's language. */
export function storePageAddress(profile: Profile, language: string): string {
  const { country, city, locality, storeType, displayName, code } = profile;
  const place = [
    country || 'india',
    city || 'othercities',
    getSEOFriendlyURL(locality || '') || 'otherlocalities',
    getSEOFriendlyURL(storeType?.displayName || '') || 'othercategories',
    `${getSEOFriendlyURL(displayName || '')}-${code}`,
  ];
  // A part of dots alone, such as `..`, would lead to another page.
  const page = place.map((name) => path`${name.toLowerCase().replace(/^\.+$/, '')}`).join('/');
  return `${Config.CONSUMER_WEB_URL.toLowerCase()}${page}?b2bStorePreview=true&lang=${language}`;
}
