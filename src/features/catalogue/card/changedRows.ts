import type { StoreProduct, StoreProductVariant } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';

/** Changes of a list of products, as `changeRows` takes them. Each finds its row by `id`. */

type Rows = StoreProduct[];

export const withFields = (id: number, fields: Partial<StoreProduct>) => (rows: Rows) =>
  rows.map((row) => (row.id === id ? { ...row, ...fields } : row));

/**
 * The row takes the saved prices, stock and status, and keeps what only its list tells of it. A custom product takes all
 * that its form can change: the next save begins from the row, and would bring back its old name.
 */
export function withSaved({ primaryCategoryId: _, ...saved }: StoreProduct) {
  const { id, inStock, mrp, sellingPrice, status, variants } = saved;
  return withFields(id, saved.isCustomProduct ? saved : { inStock, mrp, sellingPrice, status, variants });
}

/** The row takes the product's variants with their stock, and keeps the prices that it suggests. */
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
