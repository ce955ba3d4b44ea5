import { nextProductId } from './numbers';
import { Refusal } from './refusals';
import { libraryOf, type Product } from './samples/products';
import type { Shop } from './world';

const libraries = {
  grocery: libraryOf('grocery'),
  pharmacy: libraryOf('pharmacy'),
  sweets: libraryOf('sweets'),
};

/** What the marketplace's library has for the shop that it doesn't sell yet. */
export function libraryFor({ kind, products }: Shop): Product[] {
  const own = new Set(products.map(({ libraryProductId }) => libraryProductId));
  return libraries[kind].filter(({ libraryProductId }) => !own.has(libraryProductId));
}

/** The shop begins to sell a product of the library. */
export function takeFromLibrary(shop: Shop, libraryProductId: number): Product {
  const own = shop.products.find((product) => product.libraryProductId === libraryProductId);
  if (own) return own;
  const found = libraries[shop.kind].find((product) => product.libraryProductId === libraryProductId);
  if (!found) throw new Refusal(400, 'The library has no such product');
  const variants = found.variants.map((pack) => ({ ...pack, id: nextProductId() }));
  const product = { ...found, id: variants[0]?.id ?? nextProductId(), variants };
  shop.products.push(product);
  return product;
}
