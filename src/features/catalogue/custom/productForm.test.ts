import type { StoreProduct } from '@/core/api/types/catalogue';
import { archiveEntries } from '../packs/archiveEntries';
import { changedVariants } from './productBodies';
import { canBeEdited, formOf, withPrimaryCategory, withSuggestions } from './productForm';

const pickles = { categoryId: 12, displayName: 'Pickles' };
const pantry = { categoryId: 1, displayName: 'Pantry', children: [pickles] };
const dairy = { categoryId: 2, displayName: 'Dairy' };
const jar = { id: 7, unit: 500, uom: 'GMs', mrp: 120, sellingPrice: 99.5, inStock: true };
const product: StoreProduct = {
  ...jar,
  libraryProductId: 70,
  displayName: 'Mango Pickle',
  imageUrl: 'pickle.png',
  primaryCategoryId: '1',
  secondaryCategoryId: '12',
  variants: [],
};

test('a product without variants is edited and archived as its own only variant', () => {
  expect(changedVariants(formOf(product, [pantry]))).toEqual([
    {
      id: 7,
      imageUrl: 'pickle.png',
      name: 'Mango Pickle',
      ingredientType: 'VEG',
      category: 12,
      mrp: 120,
      sellingPrice: 99.5,
      unit: 500,
      unitOfMeasurement: 'GMs',
      inStock: true,
      deleted: false,
    },
  ]);
  expect(archiveEntries(product, true)).toEqual([{ id: 7, status: 'ARCHIVED', inStock: false }]);
});

test('its own variant comes first', () => {
  const variants = [{ ...jar, id: 9 }, { ...jar, id: 8 }, jar];
  expect(formOf({ ...product, variants }, []).variants.map(({ id }) => id)).toEqual([7, 9, 8]);
});

test('only a price that differs from the present one is a suggestion; the other phone may have changed the rest', () => {
  const now = { ...product, variants: [jar, { ...jar, id: 8, sellingPrice: 140 }] };
  const listed = [
    { ...jar, sellingPrice: 88, currentSellingPrice: 99.5 },
    { ...jar, id: 8, sellingPrice: 150, currentSellingPrice: 150 },
  ];
  const form = withSuggestions(formOf(now, []), { ...product, variants: listed });
  expect(form.variants.map(({ sellingPrice }) => sellingPrice)).toEqual(['88', '140']);
});

test.each([
  [{ primaryCategoryId: 'out_of_stock' }, pantry],
  [{ primaryCategoryId: 'out_of_stock', secondaryCategoryId: null, primaryCategory: 'Dairy' }, dairy],
  [{ primaryCategoryId: '99' }, null],
])('a product with %j gets the category that can be found', (place, primary) => {
  expect(formOf({ ...product, ...place }, [dairy, pantry]).primaryCategory).toBe(primary);
});

test('only another category clears the sub-category', () => {
  const form = formOf(product, [pantry]);
  expect(withPrimaryCategory(form, pantry).secCategory).toBe(pickles);
  expect(withPrimaryCategory(form, dairy).secCategory).toBeNull();
});

test.each([{ uom: 'KG' }, { primaryCategoryId: null }])('a product with %j cannot be edited', (lack) => {
  expect(canBeEdited({ ...product, ...lack })).toBe(false);
});
