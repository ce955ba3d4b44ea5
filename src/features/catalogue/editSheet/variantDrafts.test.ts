import type { PriceField } from '../packs/isPriceText';
import { checked, draftsOf, type VariantDraft, withTypedPrice } from './variantDrafts';

const draft: VariantDraft = { id: 1, mrp: '100', sellingPrice: '90', mrpApplicable: true, inStock: true };

test.each<[PriceField, string, string]>([
  ['sellingPrice', '12.5', '12.5'],
  ['sellingPrice', '', ''],
  ['sellingPrice', '.', '90'],
  ['sellingPrice', '12.345', '90'],
  ['sellingPrice', '-5', '90'],
  ['mrp', '1234567', '1234567'],
  ['mrp', '12345678', '100'],
])('typed into %s, "%s" leaves "%s"', (field, text, left) => {
  expect(withTypedPrice(draft, field, text)).toEqual({ ...draft, [field]: left });
});

test('what is sold without an MRP takes its selling price for it', () => {
  const loose = withTypedPrice({ ...draft, mrpApplicable: false }, 'sellingPrice', '140');
  expect(checked(loose)).toMatchObject({ mrp: '140', sellingPrice: '140', error: undefined });
});

test.each([
  [0, '40'],
  // The recommended price is higher than the MRP.
  [35, '40'],
  [45, '45'],
])('what is sold without an MRP can be saved untouched: %d becomes %s', (mrp, sent) => {
  const loose = draftsOf({ id: 1, mrp, sellingPrice: 40, mrpApplicable: false, inStock: true });
  expect(loose.map(checked)).toMatchObject([{ mrp: sent, error: undefined }]);
});

test.each([
  ['', '', 'MRP is required*'],
  ['50', '', 'Selling Price is required*'],
  ['50', '0', 'Selling Price is required*'],
  ['9', '10', 'Selling Price should not be greater than MRP'],
  ['50.', '50', undefined],
])('MRP "%s" with the price "%s": %s', (mrp, sellingPrice, message) => {
  expect(checked({ ...draft, mrp, sellingPrice }).error?.en).toBe(message);
});
