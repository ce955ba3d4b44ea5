import type { StoreCategory } from '@/core/api/types/catalogue';
import { grocery } from './library/grocery';
import { pharmacy } from './library/pharmacy';
import { sweets } from './library/sweets';
import type { Row, Table } from './library/table';

export type ShopKind = 'grocery' | 'pharmacy' | 'sweets';

export const TABLES: Record<ShopKind, Table> = { grocery, pharmacy, sweets };

export interface Category {
  categoryId: string;
  displayName: string;
  kind: ShopKind;
  /** The products in its picture. */
  examples: Row[];
  children: Category[];
}

export const categoryId = (name: string) => name.toLowerCase().replace(/[^a-z]+/g, '-');

/** Picks three rows, with different kinds of packaging if possible. */
function examplesOf(rows: Row[]): Row[] {
  const unlike = rows.filter(([, pack], index) => rows.findIndex((row) => row[1] === pack) === index);
  return [...new Set([...unlike, ...rows])].slice(0, 3);
}

const category = (kind: ShopKind, displayName: string, rows: Row[], children: Category[] = []): Category => ({
  categoryId: categoryId(displayName),
  displayName,
  kind,
  examples: examplesOf(rows),
  children,
});

/** The categories of every kind of shop, each with its sub-categories. */
export const categoryTree = (Object.keys(TABLES) as ShopKind[]).flatMap((kind) =>
  Object.entries(TABLES[kind]).map(([name, shelves]) =>
    category(
      kind,
      name,
      Object.values(shelves).flatMap(({ rows }) => rows),
      Object.entries(shelves).map(([child, { rows }]) => category(kind, child, rows)),
    ),
  ),
);

/** The category and the sub-category of a product. */
export interface Place {
  primaryCategory: string;
  primaryCategoryId: string;
  /** A custom product may have none. */
  secondaryCategoryId: string | null;
}

/** The place of a category or a sub-category. */
export function placeOf(id: unknown): Place | undefined {
  const primary = categoryTree.find((each) =>
    [each, ...each.children].some((part) => part.categoryId === id),
  );
  if (!primary) return undefined;
  return {
    primaryCategory: primary.displayName,
    primaryCategoryId: primary.categoryId,
    secondaryCategoryId: primary.categoryId === id ? null : String(id),
  };
}

const othersOf = (primaryId: string) => `${primaryId}-others`;

/** The sub-category under which a product is listed. */
export const partOf = (place: Place) => place.secondaryCategoryId ?? othersOf(place.primaryCategoryId);

export const isIn = (id: string) => (place: Place) => place.primaryCategoryId === id || partOf(place) === id;

export interface Group<Product> {
  categoryId: string;
  displayName: string;
  productCount: number;
  products: Product[];
}

function grouped<Product extends Place>(
  categories: Pick<Category, 'categoryId' | 'displayName'>[],
  all: Product[],
): Group<Product>[] {
  return categories.flatMap(({ categoryId, displayName }) => {
    const products = all.filter(isIn(categoryId));
    return products.length > 0 ? [{ categoryId, displayName, productCount: products.length, products }] : [];
  });
}

/** Groups products by category, in the order of the tree. Categories without products are left out. */
export const byCategory = <Product extends Place>(products: Product[]) => grouped(categoryTree, products);

/** Groups products by the sub-categories of one category. */
export function bySubCategory<Product extends Place>(primaryId: string, products: Product[]) {
  const children = categoryTree.find((each) => each.categoryId === primaryId)?.children ?? [];
  return grouped([...children, { categoryId: othersOf(primaryId), displayName: 'Others' }], products);
}

export const categoryPicture = (id: string) => `/pictures/categories/${id}.png`;

export const tileOf = ({ categoryId, displayName, productCount }: Omit<Group<unknown>, 'products'>) =>
  ({ categoryId, displayName, image: categoryPicture(categoryId), productCount }) satisfies StoreCategory;
