import type { StoreProduct, StoreProductVariant } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';

/** Functions for `changeRows` that change a list of products. Each finds its row by `id`. */

type Rows = StoreProduct[];

export const withFields = (id: number, fields: Partial<StoreProduct>) => (rows: Rows) =>
  rows.map((row) => (row.id === id ? { ...row, ...fields } : row));

/**
 * Updates the row's prices, stock and status, and keeps the fields that only the list sends. For a custom product
 * it copies all saved fields, because the next edit starts from the row and would restore the old name.
 */
export function withSaved({ primaryCategoryId: _, ...saved }: StoreProduct) {
  const { id, inStock, mrp, sellingPrice, status, variants } = saved;
  return withFields(id, saved.isCustomProduct ? saved : { inStock, mrp, sellingPrice, status, variants });
}

/** Updates the row's variants and their stock, and keeps the suggested prices. */
export const withVariantsOf = (updated: StoreProduct) => (rows: Rows) =>
  rows.map((row) => {
    if (row.id !== updated.id) return row;
    const listed = variantsOrSelf<StoreProductVariant>(row);
    const variants = updated.variants?.map((variant) => ({
      ...(listed.find(({ id }) => id === variant.id) ?? variant),
      inStock: variant.inStock,
    }));
    return { ...row, inStock: updated.inStock, variants };
  });

export const without = (id: number) => (rows: Rows) => rows.filter((row) => row.id !== id);
