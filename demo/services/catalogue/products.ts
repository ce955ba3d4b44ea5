import type { StoreProduct, StoreProductVariant } from '@/core/api/types/catalogue';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { shade } from '../../outside/pictures/shapes';
import { daysAgo } from '../../samples/days';
import { nextProductId } from '../../worlds/numbers';
import { categoryId, type Place, type ShopKind, TABLES } from './categories';
import type { Row, Shelf } from './library/table';

export type { ShopKind };

/** A pack. In the library its `id` equals its `libraryProductId`. In a shop it has an id of its own. */
export interface ProductVariant extends StoreProductVariant {
  libraryProductId: number;
  unit: number;
  uom: string;
  mrpApplicable: boolean;
}

/** A product of a shop, or of the marketplace's library. */
export interface Product
  extends Omit<StoreProduct, keyof ProductVariant | keyof Place>,
    ProductVariant,
    Place {
  imageUrl: string;
  status: 'PENDING' | 'ARCHIVED';
  isCustomProduct: boolean;
  /** All packs of the product, its own first. Empty if there is only one. */
  variants: ProductVariant[];
  lastPriceChange?: { at: string; by: 'RETAILER' | 'KIROVO' };
}

/** All packs of a product. A product without `variants` is its own only pack. */
export function packsOf(product: Product): ProductVariant[] {
  if (product.variants.length > 0) return product.variants;
  const { id, libraryProductId, unit, uom, mrp, mrpApplicable, sellingPrice, inStock } = product;
  return [{ id, libraryProductId, unit, uom, mrp, mrpApplicable, sellingPrice, inStock }];
}

/** The product with these packs. It has the size and prices of the first one, and is in stock if any of them is. */
export function withPacks(
  about: Omit<Product, keyof ProductVariant | 'variants'>,
  given: ProductVariant[],
): Product {
  const packs = given.map((pack) => ({ ...pack, inStock: pack.inStock && about.status !== 'ARCHIVED' }));
  const [first] = packs;
  if (!first) throw new Error(`${about.displayName} has no pack`);
  const inStock = packs.some((pack) => pack.inStock);
  return { ...about, ...first, inStock, variants: packs.length > 1 ? packs : [] };
}

/** A copy of a library product for a shop, with new ids. */
export const copyOf = (product: Product, packs = packsOf(product)) =>
  withPacks(
    product,
    packs.map((pack) => ({ ...pack, id: nextProductId() })),
  );

/**
 * Finds the product with this library id among its packs, and returns it with that pack's size and prices. Offers
 * contain products in this form.
 */
export function productAsPack(products: Product[], libraryProductId: number): Product | undefined {
  for (const product of products) {
    const pack = packsOf(product).find((each) => each.libraryProductId === libraryProductId);
    if (pack) return { ...product, ...pack };
  }
  return undefined;
}

const UNIT_LABELS: Record<string, string> = {
  GMs: 'g',
  KGs: 'kg',
  ML: 'ml',
  L: 'L',
  Mtrs: 'm',
  Units: 'pcs',
  packet: 'pkt',
};

/** The unit as orders and the tables write it. */
export const unitLabel = (uom: string) => UNIT_LABELS[uom] ?? uom;

/** For the first, second and third brand of a shelf: the factor of its prices and the change of its colour. */
const BRAND_MARKUPS = [1.12, 1.25, 0.94];
const BRAND_SHADES = [-0.25, 0.2, -0.45];
/** The discounts that the library suggests, assigned to the packs in turn. */
const USUAL_SAVINGS = [0.08, 0.05, 0.1, 0.03, 0];

/** Starts at a fixed number, so that a pack has the same library id in every run. */
let nextLibraryId = 70_001;

function packsFrom(text: string, markup: number, mrpApplicable: boolean): ProductVariant[] {
  const saving = mrpApplicable ? (USUAL_SAVINGS[nextLibraryId % USUAL_SAVINGS.length] ?? 0) : 0;
  return text.split(', ').map((pack) => {
    const [, unit, label, price] = /^(\d+)(\w+) (\d+)$/.exec(pack) ?? [];
    const uom = Object.keys(UNIT_LABELS).find((code) => UNIT_LABELS[code] === label);
    if (!uom) throw new Error(`"${pack}" is no pack`);
    const id = nextLibraryId++;
    const mrp = Math.round(Number(price) * markup);
    const sellingPrice = Math.ceil(mrp * (1 - saving));
    return {
      id,
      libraryProductId: id,
      unit: Number(unit),
      uom,
      mrp,
      mrpApplicable,
      sellingPrice,
      inStock: true,
    };
  });
}

function productFrom(place: Place, shelf: Shelf, [name, pack, colour, packs]: Row, brandIndex = -1): Product {
  const brand = shelf.brands[brandIndex];
  const tint = shade(`#${colour}`, shelf.isLoose ? 0 : (BRAND_SHADES[brandIndex] ?? 0)).slice(1);
  return withPacks(
    {
      ...place,
      displayName: brand ? `${brand} ${name}` : name,
      imageUrl: pictureOf(pack, tint, brand ? `${brand}: ${name}` : name),
      status: 'PENDING',
      isCustomProduct: false,
    },
    packsFrom(packs, BRAND_MARKUPS[brandIndex] ?? 1, !shelf.isLoose),
  );
}

interface Library {
  all: Product[];
  /** The products without a brand. */
  popular: Product[];
  branded: Product[];
}

function libraryFrom(kind: ShopKind): Library {
  const library: Library = { all: [], popular: [], branded: [] };
  for (const [primaryCategory, shelves] of Object.entries(TABLES[kind])) {
    for (const [name, shelf] of Object.entries(shelves)) {
      const primaryCategoryId = categoryId(primaryCategory);
      const place = { primaryCategory, primaryCategoryId, secondaryCategoryId: categoryId(name) };
      const popular = shelf.rows.map((row) => productFrom(place, shelf, row));
      const branded = shelf.rows.flatMap((row) =>
        shelf.brands.map((_, brand) => productFrom(place, shelf, row, brand)),
      );
      library.all.push(...popular, ...branded);
      library.popular.push(...popular);
      library.branded.push(...branded);
    }
  }
  return library;
}

/** The marketplace's library for each kind of shop. All worlds share it, so it must not be changed. */
export const libraries: Record<ShopKind, Library> = {
  grocery: libraryFrom('grocery'),
  pharmacy: libraryFrom('pharmacy'),
  sweets: libraryFrom('sweets'),
};

/** Copies of the popular products for a kind of shop, with new ids. */
export const libraryOf = (kind: ShopKind) => libraries[kind].popular.map((product) => copyOf(product));

const PRICE_CHANGE_DAYS = [0.2, 3, 12, 5, 26, 45, 0.7];

/** The sample products of a shop: not the whole library, and some are out of stock or archived. */
export function sampleStock(kind: ShopKind): Product[] {
  const { popular, branded } = libraries[kind];
  const everyday = popular.filter((_, index) => index % 10 !== 9);
  const chosen = [...everyday, ...branded.filter((_, index) => index % 10 === 4)];
  return chosen.map((product, index) => {
    const isArchived = index >= everyday.length && index % 20 === 0;
    const at = daysAgo(PRICE_CHANGE_DAYS[index % PRICE_CHANGE_DAYS.length] ?? 0);
    return copyOf(
      {
        ...product,
        status: isArchived ? 'ARCHIVED' : 'PENDING',
        lastPriceChange: index % 3 === 0 ? { at, by: index % 12 === 9 ? 'RETAILER' : 'KIROVO' } : undefined,
      },
      packsOf(product).map((pack) => ({ ...pack, inStock: index % 23 !== 7 })),
    );
  });
}
