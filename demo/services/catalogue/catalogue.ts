import type { CustomProductCreateBody, FullVariantPatch, NewVariant } from '@/core/api/types/catalogue';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { nextProductId } from '../../worlds/numbers';
import { recordsIn, type Shop } from '../../worlds/world';
import { type Place, placeOf } from './categories';
import { copyOf, libraries, type Product, type ProductVariant, packsOf, withPacks } from './products';

/** The shop's products that aren't archived. */
export const onSale = ({ products }: Shop) => products.filter(({ status }) => status !== 'ARCHIVED');

export const outOfStock = (shop: Shop) => onSale(shop).filter(({ inStock }) => !inStock);

export const hasPack = (id: number) => (product: Product) =>
  product.id === id || product.variants.some((pack) => pack.id === id);

export function findProduct(shop: Shop, id: number): Product {
  const product = shop.products.find(hasPack(id));
  if (!product) throw new Refusal(404, 'Your shop has no such product');
  return product;
}

/** Sets a product's packs. If that changes a price, the date and the author are recorded. */
export function setPacks(product: Product, packs: ProductVariant[], by: 'RETAILER' | 'KIROVO' = 'RETAILER') {
  const isRepriced = packsOf(product).some((old) =>
    packs.some(
      ({ id, mrp, sellingPrice }) => id === old.id && (mrp !== old.mrp || sellingPrice !== old.sellingPrice),
    ),
  );
  if (isRepriced) product.lastPriceChange = { at: new Date().toISOString(), by };
  return Object.assign(product, withPacks(product, packs));
}

const isAmount = (value: unknown) => Number.isFinite(value) && Number(value) > 0;

export function checked(pack: ProductVariant): ProductVariant {
  if (!isAmount(pack.sellingPrice) || !isAmount(pack.mrp)) throw new Refusal(400, 'Please check the prices');
  if (pack.sellingPrice > pack.mrp) throw new Refusal(400, 'Selling Price should not be greater than MRP');
  if (!isAmount(pack.unit) || !pack.uom) throw new Refusal(400, 'Please check the size of the pack');
  return pack;
}

function knownPlace(id: unknown): Place {
  const place = placeOf(id);
  if (!place) throw new Refusal(400, `There is no category ${id}`);
  return place;
}

export type PackChange = Partial<FullVariantPatch & Pick<Product, 'status'>>;

function changedPack(pack: ProductVariant, change: PackChange = {}): ProductVariant {
  const { mrp = pack.mrp, sellingPrice = pack.sellingPrice, unit = pack.unit } = change;
  const { unitOfMeasurement: uom = pack.uom, status } = change;
  const inStock = status ? status !== 'ARCHIVED' : (change.inStock ?? pack.inStock);
  return checked({ ...pack, mrp, sellingPrice, unit, uom, inStock });
}

/** Changes packs of a product, found by their ids. If one change is refused, none is made. */
export function changeProduct(shop: Shop, id: number, changes: PackChange[]): Product {
  const product = findProduct(shop, id);
  const unknown = changes.find((change) => !hasPack(Number(change.id))(product));
  if (unknown) throw new Refusal(400, `The product has no pack ${unknown.id}`);
  const changeOf = (pack: { id: number }) => changes.find((change) => Number(change.id) === pack.id);
  if (changeOf(product)?.deleted) throw new Refusal(400, 'A product keeps its own variant');
  const packs = packsOf(product)
    .filter((pack) => !changeOf(pack)?.deleted)
    .map((pack) => changedPack(pack, changeOf(pack)));

  const [{ status, name, imageUrl, ingredientType, category } = {}] = changes;
  if (product.isCustomProduct && name) {
    Object.assign(product, knownPlace(category), { displayName: name, imageUrl, ingredientType });
  }
  if (status) product.status = status === 'ARCHIVED' ? 'ARCHIVED' : 'PENDING';
  return setPacks(product, packs);
}

export const newPack = ({ mrp, sellingPrice, unit, unitOfMeasurement }: NewVariant<number | string>) =>
  checked({
    id: nextProductId(),
    libraryProductId: nextProductId(),
    unit: Number(unit),
    uom: unitOfMeasurement,
    mrp,
    mrpApplicable: true,
    sellingPrice,
    inStock: true,
  });

/** The marketplace doesn't check for duplicates: variants that are sent twice are added twice. */
export function addVariants(shop: Shop, id: number, added: NewVariant[]): Product {
  const product = findProduct(shop, id);
  return setPacks(product, [...packsOf(product), ...added.map(newPack)]);
}

/** Custom products in review. They aren't listed until they are released. */
export const inReviewOf = kept((_: Shop): Product[] => []);

export function submitCustomProduct(shop: Shop, body: Partial<CustomProductCreateBody>): Product {
  const { displayName, imageUrl = '', ingredientType, categories } = body;
  const packs = recordsIn<NewVariant<string>>(body.variants, 'variants').map(newPack);
  if (!displayName || packs.length === 0) throw new Refusal(400, 'A product needs a name and a price');
  const about = {
    ...knownPlace(categories?.[0]),
    displayName: String(displayName),
    imageUrl,
    ingredientType,
  };
  const product = withPacks({ ...about, status: 'PENDING', isCustomProduct: true }, packs);
  inReviewOf(shop).push(product);
  return product;
}

/** Releases the custom product with this id, or all products in review. */
export function releaseCustomProducts(shop: Shop, id?: number): Product[] {
  const waiting = inReviewOf(shop);
  const released = waiting.filter((product) => id === undefined || product.id === id);
  if (released.length === 0) throw new Refusal(404, 'No such product is in review');
  for (const product of released) waiting.splice(waiting.indexOf(product), 1);
  shop.products.unshift(...released);
  return released;
}

/** The packs that the shop sells, by their library ids. */
export function carriedBy({ products }: Shop) {
  return new Map(
    products.flatMap((product) => packsOf(product).map((pack) => [pack.libraryProductId, { product, pack }])),
  );
}

export type Carried = ReturnType<typeof carriedBy>;

/** The shop's product that contains a pack of this library product. */
export const ownOf = (carried: Carried, inLibrary: Product) =>
  packsOf(inLibrary)
    .map(({ id }) => carried.get(id)?.product)
    .find(Boolean);

/** The library products that the shop doesn't sell yet. */
export function libraryFor(shop: Shop, among = libraries[shop.kind].all): Product[] {
  const carried = carriedBy(shop);
  return among.filter((product) => !ownOf(carried, product));
}

function inLibrary(shop: Shop, id: number): Product {
  const product = libraries[shop.kind].all.find(hasPack(id));
  if (!product) throw new Refusal(400, `The library has no product ${id}`);
  return product;
}

/** Adds a library product to the shop, with all its packs. */
export function takeFromLibrary(shop: Shop, libraryProductId: number): Product {
  const found = inLibrary(shop, libraryProductId);
  const own = ownOf(carriedBy(shop), found);
  if (own) return own;
  const product = copyOf(found);
  shop.products.push(product);
  return product;
}

/** Adds the products that the shop doesn't have yet, at the library's selling prices or at their MRPs. */
export function takeAll(shop: Shop, products: Product[], price: 'sellingPrice' | 'mrp' = 'sellingPrice') {
  for (const product of libraryFor(shop, products)) {
    const packs = packsOf(product).map((pack) => ({ ...pack, sellingPrice: pack[price] }));
    shop.products.push(copyOf(product, packs));
  }
}

/** Adds single library packs at the retailer's prices. Packs that the shop already has get the new prices. */
export function addPacks(shop: Shop, sent: { id: unknown; sellingPrice: unknown; mrp: unknown }[]) {
  const wanted = sent.flatMap(({ id, sellingPrice, mrp }) => {
    const found = inLibrary(shop, Number(id));
    const prices = { sellingPrice: Number(sellingPrice), mrp: Number(mrp) };
    return packsOf(found)
      .filter((pack) => pack.id === Number(id))
      .map((pack) => ({ found, prices, pack: checked({ ...pack, ...prices }) }));
  });
  for (const { found, prices, pack } of wanted) {
    const carried = carriedBy(shop);
    const own = ownOf(carried, found);
    if (!own) {
      shop.products.push(copyOf(found, [pack]));
    } else if (carried.has(pack.id)) {
      setPacks(
        own,
        packsOf(own).map((each) => (each.libraryProductId === pack.id ? { ...each, ...prices } : each)),
      );
    } else {
      // Adding a pack also unarchives its product.
      own.status = 'PENDING';
      setPacks(own, [...packsOf(own), { ...pack, id: nextProductId() }]);
    }
  }
}

/** Removes single packs from the shop by their library ids. A product without packs is removed too. */
export function removePacks(shop: Shop, ids: number[]) {
  shop.products = shop.products.flatMap((product) => {
    const left = packsOf(product).filter(({ libraryProductId }) => !ids.includes(libraryProductId));
    return left.length > 0 ? [setPacks(product, left)] : [];
  });
}
