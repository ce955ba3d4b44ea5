import type { StoreProduct } from '@/core/api/types/catalogue';

/** Changes of a list of products, as `changeRows` takes them. Each finds its row by `id`. */

type Rows = StoreProduct[];

export const withFields = (id: number, fields: Partial<StoreProduct>) => (rows: Rows) =>
  rows.map((row) => (row.id === id ? { ...row, ...fields } : row));

/** The row takes the saved prices and stock, and keeps what only its list tells of it. */
export const withSaved = ({ id, inStock, mrp, sellingPrice, variants }: StoreProduct) =>
  withFields(id, { inStock, mrp, sellingPrice, variants });

export const withStock = (id: number, inStock: boolean) => (rows: Rows) =>
  rows.map((row) =>
    row.id === id ? { ...row, inStock, variants: row.variants?.map((each) => ({ ...each, inStock })) } : row,
  );

export const without = (id: number) => (rows: Rows) => rows.filter((row) => row.id !== id);
