/*
 * Suggests lower prices and further products to a shop, and applies or closes these suggestions.
 * For each shop, openOf keeps two sets of library ids, one for prices and one for products. The
 * reading routes don't send these sets as they are: they match them against the current catalogue
 * or library each time. Accepting everything first changes the shop and then clears the set, while
 * a single answer only takes one id out.
 */
import { Hono } from 'hono';
import type {
  PriceRecommendation,
  ProductRecommendation,
  RecommendationStats,
} from '@/core/api/types/catalogue';
import type { MonolithPage } from '@/core/api/types/pages';
import { oneOf } from '../../controls/acts';
import { type Demo, MAIN, pageByOffset, queriedShop, sendingShop, shopFrom } from '../../http/context';
import { kept } from '../../worlds/kept';
import type { Shop } from '../../worlds/world';
import { carriedBy, libraryFor, onSale, setPacks, takeAll } from './catalogue';
import { libraryRow } from './libraryApi';
import { type Product, type ProductVariant, packsOf } from './products';
import { DONE } from './requests';

/** Recommended prices and recommended products. */
export const recommendationApi = new Hono<Demo>();

/**
 * 12% below the MRP, rounded up: an MRP of 42 gives 36.96 and so 37. For a small MRP the rounding
 * can undo the cut, as 5 gives 4.4 and so 5.
 */
const suggestedPrice = ({ mrp }: ProductVariant) => Math.ceil(mrp * 0.88);

/**
 * One pack above its suggested price is enough to include the whole product.
 */
const tooDear = (shop: Shop) =>
  onSale(shop).filter((product) => packsOf(product).some((pack) => suggestedPrice(pack) < pack.sellingPrice));

/** The library ids of this many products, spread evenly over the list. */
function pick(products: Product[], count: number): Set<number> {
  // With 100 products and a count of 24 the step is 4, which hits 25 products, and slice drops the
  // last. With fewer products than the count the step is 1 and all are taken. A count of 0 ends in
  // an empty set.
  const step = Math.max(1, Math.floor(products.length / count));
  const picked = products.filter((_, index) => index % step === 0).slice(0, count);
  return new Set(picked.map(({ libraryProductId }) => libraryProductId));
}

/** The library ids of the open recommendations. */
const openOf = kept((shop: Shop) => ({
  PRICE: pick(tooDear(shop), 24),
  PRODUCT: pick(libraryFor(shop), 45),
}));

/**
 * An omitted number leaves that set as it is, while 0 empties it. Prices are picked from what is
 * too dear at the time of the call.
 */
export function recommend(shop: Shop, { prices, products }: { prices?: number; products?: number }) {
  if (prices !== undefined) openOf(shop).PRICE = pick(tooDear(shop), prices);
  if (products !== undefined) openOf(shop).PRODUCT = pick(libraryFor(shop), products);
}

/**
 * Checks the prices again, so a product that has become cheap enough drops out even while its id
 * is still in the set.
 */
const toReprice = (shop: Shop) =>
  tooDear(shop).filter((each) => openOf(shop).PRICE.has(each.libraryProductId));

/** Whether a library product has an open recommendation. */
export const isRecommended = (shop: Shop, { libraryProductId }: Product) =>
  openOf(shop).PRODUCT.has(libraryProductId);

/** The products of the library that are recommended to the shop. */
const recommendedProducts = (shop: Shop) =>
  libraryFor(shop).filter((product) => isRecommended(shop, product));

/**
 * A listed product can have packs that are already cheaper than suggested. The minimum keeps those
 * from being raised.
 */
const lowered = (pack: ProductVariant) => Math.min(suggestedPrice(pack), pack.sellingPrice);

const suggested = <Pack extends ProductVariant>(pack: Pack) => ({
  ...pack,
  sellingPrice: lowered(pack),
  currentSellingPrice: pack.sellingPrice,
});

recommendationApi.get(`${MAIN}/productpricerecommendation/`, (c) => {
  const rows = toReprice(queriedShop(c)).map((product) => ({
    ...suggested(product),
    variants: product.variants.map(suggested),
  }));
  return c.json(pageByOffset(c, rows) satisfies MonolithPage<PriceRecommendation>);
});

recommendationApi.get(`${MAIN}/productrecommendation/`, (c) => {
  const shop = queriedShop(c);
  const carried = carriedBy(shop);
  const rows = recommendedProducts(shop).map((product) => libraryRow(carried, product));
  return c.json(pageByOffset(c, rows) satisfies MonolithPage<ProductRecommendation>);
});

recommendationApi.patch(`${MAIN}/productpricerecommendation/`, (c) => {
  const shop = queriedShop(c);
  for (const product of toReprice(shop)) {
    setPacks(
      product,
      packsOf(product).map((pack) => ({ ...pack, sellingPrice: lowered(pack) })),
    );
  }
  // Has to follow the loop, because toReprice reads this set and would find nothing after
  // clearing.
  openOf(shop).PRICE.clear();
  return c.json(DONE);
});

recommendationApi.patch(`${MAIN}/productrecommendation/`, (c) => {
  const shop = queriedShop(c);
  // Adds the products while the set still names them; clearing it first would leave nothing to
  // add.
  takeAll(shop, recommendedProducts(shop));
  openOf(shop).PRODUCT.clear();
  return c.json(DONE);
});

/** This only closes the recommendation. The app saves the price or adds the product with a request of its own. */
recommendationApi.patch(`${MAIN}/catalogrecommendation/:id`, (c) => {
  // The status is checked but makes no difference to the outcome: both answers remove the id. The
  // id in the path is a library product id.
  const { type, status } = c.get('body');
  oneOf(status, ['ACCEPTED', 'REJECTED']);
  openOf(sendingShop(c))[oneOf(type, ['PRODUCT', 'PRICE'])].delete(Number(c.req.param('id')));
  return c.json(DONE);
});

recommendationApi.get(`${MAIN}/recommendationoverview/:code`, (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  return c.json({
    productRecommendationCount: recommendedProducts(shop).length,
    priceRecommendationCount: toReprice(shop).length,
  } satisfies RecommendationStats);
});
