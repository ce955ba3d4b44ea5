import type { Profile } from '@/core/api/types/account';
import { Config } from '@/core/config';
import { storePageAddress } from './storePageAddress';

const shop: Profile = {
  code: 'AB12',
  city: 'Pune',
  locality: 'Baner Road',
  storeType: { id: 1, displayName: 'Grocery & Staples' },
  displayName: "Green Leaf's General Store",
};

test.each<[string, Partial<Profile>, string]>([
  ['a shop', {}, 'india/pune/baner-road/grocery-staples/green-leaf-s-general-store-ab12'],
  [
    'a shop that has told nothing yet',
    { city: '', locality: '  ', storeType: null, displayName: undefined },
    'india/othercities/otherlocalities/othercategories/-ab12',
  ],
  [
    'a city of two words and a name that ends in a mark',
    { country: 'India', city: 'New Delhi', displayName: 'Fresh Mart!' },
    'india/new%20delhi/baner-road/grocery-staples/fresh-mart--ab12',
  ],
  ['a name in another script', { displayName: 'गणेश किराणा' }, 'india/pune/baner-road/grocery-staples/--ab12'],
  [
    'a place that would change the address',
    { country: '..', city: 'Pune/../admin?a=1#' },
    '/pune%2F..%2Fadmin%3Fa%3D1%23/baner-road/grocery-staples/green-leaf-s-general-store-ab12',
  ],
])('the page of %s', (_, changes, page) => {
  const address = `${Config.CONSUMER_WEB_URL}${page}?b2bStorePreview=true&lang=hi`;
  expect(storePageAddress({ ...shop, ...changes }, 'hi')).toBe(address);
});
