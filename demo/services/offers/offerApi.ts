import { Hono } from 'hono';
import type { VariantPatch } from '@/core/api/types/catalogue';
import type { Coupon, FlashSaleItem, OfferPage, ShopOffer } from '@/core/api/types/offers';
import type { MonolithPage } from '@/core/api/types/pages';
import { type Demo, MAIN, pageByOffset, queriedShop } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { DAY_MS, HOUR_MS, inDays, MINUTE_MS } from '../../samples/days';
import { kept } from '../../worlds/kept';
import type { Shop } from '../../worlds/world';
import { unitLabel } from '../catalogue/products';
import { rowsIn } from '../catalogue/requests';
import { checkedOffer, makeOffer, type Offer, offersOf } from './offers';

export const offerApi = new Hono<Demo>();

/** The offer as it is sent to the app, with the shop's name. */
const withStore = ({ profile }: Shop, offer: Offer) => ({
  ...offer,
  store: { displayName: profile.displayName },
});

offerApi.get(`${MAIN}/retailershopfundedoffers/`, (c) => {
  const shop = queriedShop(c);
  const kinds = (c.req.query('offerType') ?? '').split(',');
  const offers = offersOf(shop).all.filter(({ offerType }) => kinds.includes(offerType));
  const page = pageByOffset(
    c,
    offers.map((offer) => withStore(shop, offer)),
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
  return c.json(withStore(shop, offerIn(shop, c.req.param('id'))) satisfies ShopOffer);
});

offerApi.post(`${MAIN}/specialoffers/`, (c) => {
  const shop = queriedShop(c);
  const { previousOfferId, storeId: _, ...body } = c.get('body');
  const offer = checkedOffer(makeOffer(shop, body));
  offersOf(shop).all = [offer, ...offersOf(shop).all.filter(({ id }) => id !== Number(previousOfferId))];
  return c.json(withStore(shop, offer));
});

offerApi.patch(`${MAIN}/specialoffers/`, (c) => {
  const shop = queriedShop(c);
  const { id, delete: isDeleted, storeId: _, offerType, ...changes } = c.get('body');
  const offer = offerIn(shop, id);
  if (offerType !== offer.offerType) throw new Refusal(400, 'The offer is of another kind');
  if (isDeleted) offersOf(shop).all = offersOf(shop).all.filter((each) => each !== offer);
  else Object.assign(offer, changes);
  return c.json(withStore(shop, offer));
});

/** Switches a combo on or off: a combo is sold as a product of its own, and is on while that is in stock. */
offerApi.patch('/search/retailerproductvariant/:id', (c) => {
  const id = Number(c.req.param('id'));
  const product = c
    .get('world')
    .shops.flatMap((shop) => offersOf(shop).all)
    .map((offer) => (offer.offerType === 'SPECIAL_BOGO_OFFER' ? offer.retailerProduct : null))
    .find((each) => each?.id === id);
  const stock = product?.sellingStores?.[0];
  if (!stock) throw new Refusal(404, 'Your shop has no such product');
  const change = rowsIn<VariantPatch>(c, 'products').find((each) => each.id === id);
  if (typeof change?.inStock !== 'boolean') throw new Refusal(400, 'Only the stock of a combo can change');
  stock.inStock = change.inStock;
  return c.json({ data: product });
});

/** The coupons that the marketplace pays for. */
const allCouponsOf = kept((_: Shop) => {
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
    bannerImage: pictureOf('card', 'b8238e', ''),
  });
  return [coupon(17, 'NAMASTE50', 50, 400), coupon(18, 'KIRANA100', 100, 900)];
});

/** Those that haven't ended. Only shops with home delivery have any. */
const couponsOf = (shop: Shop) =>
  shop.profile.onHomeDelivery
    ? allCouponsOf(shop).filter(({ validTill }) => Date.parse(validTill ?? '') > Date.now())
    : [];

offerApi.get(`${MAIN}/coupon/`, (c) =>
  c.json(pageByOffset(c, couponsOf(queriedShop(c))) satisfies MonolithPage<Coupon>),
);
offerApi.get(`${MAIN}/coupon/:id`, (c) => {
  const coupon = couponsOf(queriedShop(c)).find(({ couponId }) => String(couponId) === c.req.param('id'));
  if (!coupon) throw new Refusal(404, 'There is no such coupon');
  return c.json(coupon);
});

/** The first sale ends so soon that one can watch it end. */
const SALE_TIMES_MS = [3 * MINUTE_MS, 7 * HOUR_MS, DAY_MS + 5 * HOUR_MS, 3 * DAY_MS + 5 * HOUR_MS];

const flashSalesOf = kept((_: Shop) => ({ start: Date.now(), stopped: new Set<number>() }));

const MOST_FLASH_SALES = 5;

/** Products with a lower price for a short time. Their sales start when the app first asks for them. */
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
          unitString: `${product.unit} ${unitLabel(product.uom)}`,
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
