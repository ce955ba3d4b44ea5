import { type Context, Hono } from 'hono';
import type { Coupon, FlashSaleItem, OfferPage, ShopOffer } from '@/core/api/types/offers';
import type { MonolithPage } from '@/core/api/types/pages';
import { type Demo, pageByOffset, queriedShop, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { inDays } from '../../samples/days';
import { kept } from '../../worlds/kept';
import type { Shop } from '../../worlds/world';
import type { Product } from '../catalogue/products';
import { makeOffer, type Offer, offersOf } from './offers';

const MAIN = '/homedelivery/v1';

export const offerApi = new Hono<Demo>();

/** Offers tell whose they are. */
const answered = ({ profile }: Shop, offer: Offer) => ({
  ...offer,
  store: { displayName: profile.displayName },
});

offerApi.get(`${MAIN}/retailershopfundedoffers/`, (c) => {
  const shop = queriedShop(c);
  const kinds = (c.req.query('offerType') ?? '').split(',');
  const offers = offersOf(shop).all.filter(({ offerType }) => kinds.includes(offerType));
  const page = pageByOffset(
    c,
    offers.map((offer) => answered(shop, offer)),
  );
  const shown = (Number(c.req.query('offset')) || 0) + page.results.length;
  return c.json({ ...page, hasNext: shown < page.count } satisfies OfferPage);
});

function offerIn(shop: Shop, id: unknown): Offer {
  const offer = offersOf(shop).all.find((each) => each.id === Number(id));
  if (!offer) throw new Refusal(404, 'There is no such offer');
  return offer;
}

offerApi.get(`${MAIN}/retailershopfundedoffers/:id`, (c) => {
  const shop = queriedShop(c);
  return c.json(answered(shop, offerIn(shop, c.req.param('id'))) satisfies ShopOffer);
});

offerApi.post(`${MAIN}/specialoffers/`, (c) => {
  const shop = queriedShop(c);
  const { previousOfferId, storeId: _, ...body } = c.get('body');
  if (!['SPEND_OFFER', 'VALUE_OFFER', 'BOGO_OFFER'].includes(String(body.offerType)) || !body.name) {
    throw new Refusal(400, 'An offer needs a kind and a name');
  }
  const offer = makeOffer(shop, body);
  offersOf(shop).all = [offer, ...offersOf(shop).all.filter(({ id }) => id !== Number(previousOfferId))];
  return c.json(answered(shop, offer));
});

offerApi.patch(`${MAIN}/specialoffers/`, (c) => {
  const shop = queriedShop(c);
  const { id, delete: isDeleted, storeId: _, ...changes } = c.get('body');
  const offer = offerIn(shop, id);
  if (isDeleted) offersOf(shop).all = offersOf(shop).all.filter((each) => each !== offer);
  else Object.assign(offer, changes);
  return c.json(answered(shop, offer));
});

/** Coupons that the marketplace pays for. */
function couponsOf(shop: Shop) {
  if (!shop.profile.onHomeDelivery) return [];
  const coupon = (
    couponId: number,
    couponCode: string,
    discountValue: number,
    minSpendAmount: number,
  ): Coupon => ({
    couponId,
    couponCode,
    campaignName: `₹${discountValue} off your order`,
    description: `On orders above ₹${minSpendAmount}`,
    validTill: inDays(30),
    discountType: 'amount',
    discountValue,
    maxDiscount: discountValue,
    minSpendAmount,
    bannerImage: pictureOf('card', 'b8238e', `₹${discountValue} off`),
  });
  return [coupon(17, 'NAMASTE50', 50, 400), coupon(18, 'KIRANA100', 100, 900)];
}

offerApi.get(`${MAIN}/coupon/`, (c) =>
  c.json(pageByOffset(c, couponsOf(queriedShop(c))) satisfies MonolithPage<Coupon>),
);
offerApi.get(`${MAIN}/coupon/:id`, (c) => {
  const coupon = couponsOf(queriedShop(c)).find(({ couponId }) => String(couponId) === c.req.param('id'));
  if (!coupon) throw new Refusal(404, 'There is no such coupon');
  return c.json(coupon);
});

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;
/** One sale can be seen to end, one ends within the day. */
const SALE_TIMES_MS = [3 * MINUTE_MS, 7 * HOUR_MS, DAY_MS + 5 * HOUR_MS, 3 * DAY_MS + 5 * HOUR_MS];

const flashSalesOf = kept((_: Shop) => ({ start: Date.now(), stopped: new Set<number>() }));

const MOST_FLASH_SALES = 5;

/** Products that the marketplace sells cheaper for a while, and pays the difference. They start when first seen. */
function flashSaleOf(shop: Shop) {
  const { start, stopped } = flashSalesOf(shop);
  return shop.products
    .filter(({ inStock }, index) => inStock && index % 11 === 2)
    .slice(0, MOST_FLASH_SALES)
    .map(
      (product, index) =>
        ({
          ...product,
          appExId: product.id,
          image: product.imageUrl,
          unitString: `${product.unit} ${product.uom}`,
          appExOfferAmount: Math.floor(product.sellingPrice * 0.8),
          expiryDate: new Date(start + (SALE_TIMES_MS[index % SALE_TIMES_MS.length] ?? 0)).toISOString(),
        }) satisfies FlashSaleItem,
    )
    .filter(({ id, expiryDate }) => Date.parse(expiryDate) > Date.now() && !stopped.has(id));
}

offerApi.get(`${MAIN}/appexoffers/`, (c) => {
  const results = flashSaleOf(queriedShop(c));
  return c.json({ count: results.length, results } satisfies MonolithPage<FlashSaleItem>);
});

offerApi.patch(`${MAIN}/flashsalemeta/:id`, (c) => {
  const id = Number(c.req.param('id'));
  const shop = c.get('world').shops.find((each) => flashSaleOf(each).some(({ appExId }) => appExId === id));
  if (!shop) throw new Refusal(404, 'There is no such flash sale');
  flashSalesOf(shop).stopped.add(id);
  return c.json({ status: true });
});

/** Offers that work well elsewhere, ready to be taken over. */
const recommended = (c: Context<Demo>) => {
  const shop = shopFrom(c, c.req.param('code'));
  return { shop, products: shop.products.filter(({ inStock }) => inStock).slice(0, 6) };
};

offerApi.get('/offers/recommended/value-spend/:code', (c) => {
  const { shop } = recommended(c);
  const data = [
    [400, 40],
    [800, 100],
  ].map(([orderValue, discountValue], index) => ({
    id: index + 1,
    isValueOffer: true,
    orderValue,
    discountValue,
    orderValueString: `Spend ₹${orderValue}`,
    discountString: `Get ₹${discountValue} OFF!`,
    productImage: pictureOf('card', '1f8a70', `₹${discountValue} off`),
    isAdded: offersOf(shop).all.some(
      ({ name }) => name === `Spend ₹${orderValue} & Get ₹${discountValue} OFF!`,
    ),
  }));
  return c.json({ count: data.length, data });
});

const halfOf = (product: Product) => ({
  displayName: product.displayName,
  image: product.imageUrl,
  unit: product.unit,
  uom: product.uom,
  primaryCategoryId: product.primaryCategoryId,
  library_product_id: product.libraryProductId,
  mrp: product.mrp,
});

offerApi.get('/offers/recommended/combo/:code', (c) => {
  const { shop, products } = recommended(c);
  const data = products.flatMap((first, index) => {
    const second = products[index + 1];
    if (index % 2 || !second) return [];
    const sellingPrice = first.sellingPrice + second.sellingPrice;
    return {
      id: first.id,
      firstProductData: halfOf(first),
      secondProductData: halfOf(second),
      sellingPrice,
      offerPrice: Math.floor(sellingPrice * 0.9),
      isAdded: offersOf(shop).all.some(
        ({ libraryProductId1, libraryProductId2 }) =>
          libraryProductId1 === first.libraryProductId && libraryProductId2 === second.libraryProductId,
      ),
    };
  });
  return c.json({ count: data.length, data });
});
