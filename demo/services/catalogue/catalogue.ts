import { Refusal } from '../../http/refusals';
import { nextProductId } from '../../worlds/numbers';
import type { Shop } from '../../worlds/world';
import { libraryOf, type Product, type ProductVariant } from './products';

/** The marketplace's library. Its products and packs have ids of their own, which no shop's product shares. */
const libraries = {
  grocery: libraryOf('grocery'),
  pharmacy: libraryOf('pharmacy'),
  sweets: libraryOf('sweets'),
};

/** What the library has for the shop that it doesn't sell yet. */
export function libraryFor({ kind, products }: Shop): Product[] {
  const own = new Set(products.map(({ libraryProductId }) => libraryProductId));
  return libraries[kind].filter(({ libraryProductId }) => !own.has(libraryProductId));
}

/** Every pack of a product; one without packs is its own only one. */
export const packsOf = (product: Product): ProductVariant[] =>
  product.variants.length > 0 ? product.variants : [product];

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

const isSamePack = (a: ProductVariant, b: ProductVariant) => a.unit === b.unit && a.uom === b.uom;

/** A product of the library as the shop may add it, with what it has of it already. */
export function libraryRow(shop: Shop, product: Product) {
  const own = shop.products.find(({ libraryProductId }) => libraryProductId === product.libraryProductId);
  const row = (pack: ProductVariant) => {
    const ownPack = own && packsOf(own).find((each) => isSamePack(each, pack));
    const { id, unit, uom, mrp, mrpApplicable } = pack;
    return {
      id,
      unit,
      uom,
      mrp,
      mrpApplicable,
      sellingPrice: ownPack?.sellingPrice ?? pack.sellingPrice,
      alreadyMapped: Boolean(ownPack),
    };
  };
  return {
    ...row(packsOf(product)[0] ?? product),
    displayName: product.displayName,
    imageUrl: product.imageUrl,
    primaryCategories: [product.primaryCategory],
    variants: product.variants.map(row),
  };
}

export const libraryRows = (shop: Shop) => libraries[shop.kind].map((product) => libraryRow(shop, product));

function inLibrary(shop: Shop, packId: number): { product: Product; pack: ProductVariant } | undefined {
  for (const product of libraries[shop.kind]) {
    // A recommendation goes by the id of the product, which stands for its first pack.
    const pack = packsOf(product).find(({ id }) => id === packId || product.libraryProductId === packId);
    if (pack) return { product, pack };
  }
  return undefined;
}

/** Adds packs of the library at the retailer's prices, or gives packs that the shop has these prices. */
export function addPacks(shop: Shop, sent: { id: number; sellingPrice?: number; mrp?: number }[]) {
  for (const { id, sellingPrice, mrp } of sent) {
    const found = inLibrary(shop, Number(id));
    if (!found) throw new Refusal(400, `The library has no product ${id}`);
    const own = takeFromLibrary(shop, found.product.libraryProductId);
    for (const pack of packsOf(own).filter((each) => isSamePack(each, found.pack))) {
      changePack(pack, { sellingPrice, mrp, inStock: true });
    }
    syncWithPacks(own);
  }
}

/** Takes products out of the shop, named by its own ids or by the library's. */
export function removeProducts(shop: Shop, ids: number[]) {
  const gone = new Set(ids.map((id) => inLibrary(shop, id)?.product.libraryProductId));
  shop.products = shop.products.filter(
    (product) => !ids.includes(product.id) && !gone.has(product.libraryProductId),
  );
}

const isPrice = (value: unknown) => typeof value === 'number' && value >= 0;

export interface PackChange {
  id?: number;
  sellingPrice?: number;
  mrp?: number;
  unit?: number;
  unitOfMeasurement?: string;
  inStock?: boolean;
  status?: Product['status'];
  deleted?: boolean;
}

function changePack(pack: ProductVariant, change: PackChange) {
  const { sellingPrice = pack.sellingPrice, mrp = pack.mrp, inStock = pack.inStock } = change;
  if (!isPrice(sellingPrice) || !isPrice(mrp)) throw new Refusal(400, 'Please check the prices');
  if (sellingPrice > mrp) throw new Refusal(400, 'Selling Price should not be greater than MRP');
  Object.assign(pack, { sellingPrice, mrp, inStock });
  if (change.unit !== undefined) pack.unit = Number(change.unit);
  if (change.unitOfMeasurement !== undefined) pack.uom = change.unitOfMeasurement;
}

/** A product shows the figures of its first pack, and is in stock while one of its packs is. */
function syncWithPacks(product: Product) {
  const [first] = product.variants;
  if (!first) return;
  const { unit, uom, mrp, sellingPrice } = first;
  Object.assign(product, {
    unit,
    uom,
    mrp,
    sellingPrice,
    inStock: product.variants.some((pack) => pack.inStock),
  });
}

export function findProduct(shop: Shop, id: number): Product {
  const product = shop.products.find(
    (each) => each.id === id || each.variants.some((pack) => pack.id === id),
  );
  if (!product) throw new Refusal(404, 'Your shop has no such product');
  return product;
}

/** Changes packs of one product, named by their ids. */
export function changeProduct(shop: Shop, id: number, changes: PackChange[]): Product {
  const product = findProduct(shop, id);
  for (const change of changes) {
    const pack = packsOf(product).find((each) => each.id === Number(change.id));
    if (!pack) throw new Refusal(400, `The product has no pack ${change.id}`);
    changePack(pack, change);
    if (change.status) product.status = change.status;
    if (change.deleted) product.variants = product.variants.filter((each) => each !== pack);
  }
  syncWithPacks(product);
  return product;
}

export function addVariants(shop: Shop, id: number, added: PackChange[]): Product {
  const product = findProduct(shop, id);
  const packs = product.variants.length > 0 ? product.variants : [packOf(product)];
  for (const change of added) {
    const pack = { ...packOf(product), id: nextProductId(), mrp: Number(change.mrp) };
    changePack(pack, change);
    packs.push(pack);
  }
  product.variants = packs;
  return product;
}

const packOf = ({ id, unit, uom, mrp, mrpApplicable, sellingPrice, inStock }: Product): ProductVariant => ({
  id,
  unit,
  uom,
  mrp,
  mrpApplicable,
  sellingPrice,
  inStock,
});
