import type { StoreProduct } from '@/core/api/types/catalogue';
import { variantsOrSelf } from './variantsOrSelf';

const pack = { id: 1, mrp: 100, sellingPrice: 90, inStock: true };
const dal: StoreProduct = { ...pack, libraryProductId: 7, displayName: 'Toor Dal' };
const both = [pack, { ...pack, id: 2 }];

test.each([
  [both, both],
  [[], [dal]],
  [null, [dal]],
])('a product with the variants %j', (variants, expected) => {
  expect(variantsOrSelf({ ...dal, variants })).toEqual(expected);
});
