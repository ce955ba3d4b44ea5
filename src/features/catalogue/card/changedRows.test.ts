import type { StoreProduct } from '@/core/api/types/catalogue';
import { withSaved, withVariantsOf } from './changedRows';

const pack = (id: number, sellingPrice: number, inStock = true) => ({ id, mrp: 100, sellingPrice, inStock });
const row = { ...pack(1, 90), displayName: 'Atta', primaryCategoryId: 'out_of_stock' } as StoreProduct;

test.each([
  [false, 'Atta'],
  [true, 'Chakki Atta'],
])(
  'a saved row (custom: %s) is named %s, has the new price and stays in its list',
  (isCustomProduct, name) => {
    const saved = {
      ...row,
      ...pack(1, 80),
      isCustomProduct,
      displayName: 'Chakki Atta',
      primaryCategoryId: 'a',
    };
    expect(withSaved(saved)([row])).toMatchObject([
      { displayName: name, sellingPrice: 80, primaryCategoryId: 'out_of_stock' },
    ]);
  },
);

test('a row takes the stock of each variant and the new variants, but keeps the prices that it suggests', () => {
  const suggesting = { ...row, variants: [pack(1, 90), pack(2, 91)] };
  const updated = { ...row, sellingPrice: 99, variants: [pack(1, 99), pack(2, 99, false), pack(3, 50)] };
  expect(withVariantsOf(updated)([suggesting])).toMatchObject([
    { sellingPrice: 90, variants: [pack(1, 90), pack(2, 91, false), pack(3, 50)] },
  ]);
});
