import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { daysAgo } from '../../samples/days';
import { recordsIn, type Shop } from '../../worlds/world';
import { checked, newPack, onSale, setPacks } from './catalogue';
import { partOf, placeOf } from './categories';
import { copyOf, libraries, type Product, type ProductVariant, packsOf, withPacks } from './products';

const MOST_PRODUCTS = 20_000;

type PackWish = Partial<
  Pick<ProductVariant, 'unit' | 'uom' | 'mrp' | 'sellingPrice' | 'inStock' | 'mrpApplicable'>
>;

/** The library product with this name, or a new one of 1 kg at ₹100. The fields of a pack apply to all packs. */
export interface ProductWish extends PackWish {
  name: string;
  /** The id of a category or a sub-category. */
  category?: string;
  /** Replaces the product's packs. Each is merged into the library's pack at the same position. */
  packs?: PackWish[];
  isArchived?: boolean;
  isCustom?: boolean;
  priceChanged?: { daysAgo: number; by: 'RETAILER' | 'KIROVO' };
}

const firstProductOf = ({ kind }: Shop) => libraries[kind].all[0] as Product;

function wishedProduct(shop: Shop, wish: ProductWish): Product {
  const { name, category, packs, isArchived, isCustom = false, priceChanged, ...ofAll } = wish;
  const known = isCustom ? undefined : libraries[shop.kind].all.find((each) => each.displayName === name);
  const place = placeOf(category ?? partOf(known ?? firstProductOf(shop)));
  if (!name || !place) throw new Refusal(400, 'A product needs a name and a category that exists');

  const usual = known ? packsOf(copyOf(known)) : [];
  const wishes: PackWish[] = packs?.length ? recordsIn(packs, 'packs') : known ? usual.map(() => ({})) : [{}];
  const wishedPacks = wishes.map((ofOne, index) => {
    const pack =
      usual[index] ?? newPack({ unit: index + 1, unitOfMeasurement: 'KGs', mrp: 100, sellingPrice: 100 });
    const wished = { ...ofAll, ...ofOne };
    return checked({ ...pack, sellingPrice: wished.mrp ?? pack.sellingPrice, ...wished });
  });
  return withPacks(
    {
      ...place,
      displayName: name,
      imageUrl: known?.imageUrl ?? pictureOf('box', 'c98b3b', name),
      status: isArchived ? 'ARCHIVED' : 'PENDING',
      isCustomProduct: isCustom,
      ingredientType: isCustom ? 'VEG' : undefined,
      lastPriceChange: priceChanged && {
        at: daysAgo(Number(priceChanged.daysAgo) || 0),
        by: priceChanged.by,
      },
    },
    wishedPacks,
  );
}

/** A plain name stands for the unchanged library product. */
export function wishProducts(shop: Shop, wishes: unknown) {
  const named =
    Array.isArray(wishes) && wishes.map((wish) => (typeof wish === 'string' ? { name: wish } : wish));
  shop.products = recordsIn<ProductWish>(named, 'products').map((wish) => wishedProduct(shop, wish));
}

/** Fills the first sub-category of the shop's kind up to this number of products. */
export function wishManyProducts(shop: Shop, count: number) {
  if (!(count <= MOST_PRODUCTS)) throw new Refusal(400, `At most ${MOST_PRODUCTS} products at once`);
  const part = partOf(firstProductOf(shop));
  const models = libraries[shop.kind].all.filter((product) => partOf(product) === part);
  const had = onSale(shop).filter((product) => partOf(product) === part).length;
  for (let number = had + 1; number <= count; number++) {
    const model = models[number % models.length] as Product;
    const packs = packsOf(model).map((pack) => newPack({ ...pack, unitOfMeasurement: pack.uom }));
    shop.products.push(withPacks({ ...model, displayName: `${model.displayName} No. ${number}` }, packs));
  }
}

function setStock(product: Product, inStock: boolean) {
  setPacks(
    product,
    packsOf(product).map((pack) => ({ ...pack, inStock })),
  );
}

/** Archives exactly this many products, from the end of the list. */
export function wishArchived({ products }: Shop, count: number) {
  for (const [index, product] of products.entries()) {
    const status = index >= products.length - count ? 'ARCHIVED' : 'PENDING';
    if (status === product.status) continue;
    product.status = status;
    setStock(product, status !== 'ARCHIVED');
  }
}

/** Takes exactly this many products out of stock, from the start of the list. */
export function wishOutOfStock(shop: Shop, count: number) {
  for (const [index, product] of onSale(shop).entries()) setStock(product, index >= count);
}
