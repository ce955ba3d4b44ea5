import { kept } from '../../worlds/kept';
import type { Shop } from '../../worlds/world';
import type { Product } from './products';

export const searchOf = kept((_: Shop) => ({
  lagMs: 0,
  /** Changed products as they were, and until when the search finds them so. */
  earlier: [] as { product: Product; until: number }[],
}));

/** Has to be called before a product is changed. */
export function keepForSearch(shop: Shop, product: Product) {
  const { lagMs, earlier } = searchOf(shop);
  if (lagMs > 0) earlier.push({ product: structuredClone(product), until: Date.now() + lagMs });
}

/** Returns a function that gives a product as the search finds it. */
export const asFound = (shop: Shop) => (product: Product) =>
  searchOf(shop).earlier.find((each) => each.product.id === product.id && each.until > Date.now())?.product ??
  product;
