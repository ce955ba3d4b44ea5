import { type Context, Hono } from 'hono';
import { type Demo, pageByOffset, queriedShop, shopFrom } from './context';
import { nextNumber } from './numbers';
import { Refusal } from './refusals';
import { type Product, pictureOf } from './samples/products';
import type { Offer, Shop } from './world';

const MAIN = '/homedelivery/v1';
const DAY_MS = 24 * 60 * 60_000;

export const offerApi = new Hono<Demo>();

const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

offerApi.get(`${MAIN}/retailershopfundedoffers/`, (c) => {
  const kinds = (c.req.query('offerType') ?? '').split(',');
  const page = pageByOffset(
    c,
    queriedShop(c).offers.filter(({ offerType }) => kinds.includes(offerType)),
  );
  const shown = (Number(c.req.query('offset')) || 0) + page.results.length;
  return c.json({ ...page, hasNext: shown < page.count });
});

function offerIn(shop: Shop, id: unknown): Offer {
  const offer = shop.offers.find((each) => each.id === Number(id));
  if (!offer) throw new Refusal(404, 'There is no such offer');
  return offer;
}

offerApi.get(`${MAIN}/retailershopfundedoffers/:id`, (c) =>
  c.json(offerIn(queriedShop(c), c.req.param('id'))),
);

const byLibraryId = ({ products }: Shop, id: unknown): Product | undefined =>
  products.find(({ libraryProductId }) => libraryProductId === Number(id));

offerApi.post(`${MAIN}/specialoffers/`, (c) => {
  const shop = queriedShop(c);
  const { previousOfferId, storeId: _, ...body } = c.get('body');
  if (!['SPEND_OFFER', 'VALUE_OFFER', 'BOGO_OFFER'].includes(String(body.offerType)) || !body.name) {
    throw new Refusal(400, 'An offer needs a kind and a name');
  }
  const first = byLibraryId(shop, body.libraryProductId1);
  const second = byLibraryId(shop, body.libraryProductId2 ?? body.libraryProductId);
  const offer: Offer = {
    ...body,
    id: nextNumber(),
    offerType: `SPECIAL_${body.offerType}`,
    name: String(body.name),
    activeStatus: true,
    offerShareImageUrl: String(body.offerShareImageUrl ?? ''),
    primaryRetailerProduct: first ?? null,
    offerRetailerProduct: second ?? null,
    store: { displayName: shop.profile.displayName },
    createdOn: inDays(0),
    validUntil: inDays(90),
    redemCount: 0,
    redemptionDays: 0,
  };
  if (offer.offerType === 'SPECIAL_BOGO_OFFER') {
    const mrp = (first?.mrp ?? 0) + (second?.mrp ?? 0);
    const sellingStores = [{ sellingPrice: Number(body.sellingPrice), mrp, inStock: true }];
    offer.retailerProduct = { id: offer.id, image: body.productImage1, sellingStores };
  }
  shop.offers = [offer, ...shop.offers.filter(({ id }) => id !== Number(previousOfferId))];
  return c.json(offer);
});

offerApi.patch(`${MAIN}/specialoffers/`, (c) => {
  const shop = queriedShop(c);
  const { id, delete: isDeleted, storeId: _, ...changes } = c.get('body');
  const offer = offerIn(shop, id);
  if (isDeleted) shop.offers = shop.offers.filter((each) => each !== offer);
  else Object.assign(offer, changes);
  return c.json(offer);
});

/** Coupons that the marketplace pays for. */
function couponsOf(shop: Shop) {
  if (!shop.profile.onHomeDelivery) return [];
  const coupon = (couponId: number, couponCode: string, discountValue: number, minSpendAmount: number) => ({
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

offerApi.get(`${MAIN}/coupon/`, (c) => c.json(pageByOffset(c, couponsOf(queriedShop(c)))));
offerApi.get(`${MAIN}/coupon/:id`, (c) => {
  const coupon = couponsOf(queriedShop(c)).find(({ couponId }) => String(couponId) === c.req.param('id'));
  if (!coupon) throw new Refusal(404, 'There is no such coupon');
  return c.json(coupon);
});

/** Products that the marketplace sells cheaper for a while, and pays the difference. */
function flashSaleOf(shop: Shop) {
  return shop.products
    .filter(({ id, inStock }, index) => inStock && index % 11 === 2 && !shop.stoppedFlashSales.has(id))
    .map((product) => ({
      ...product,
      appExId: product.id,
      appExOfferAmount: Math.floor(product.sellingPrice * 0.8),
      expiryDate: inDays(2),
    }));
}

offerApi.get(`${MAIN}/appexoffers/`, (c) => {
  const results = flashSaleOf(queriedShop(c));
  return c.json({ count: results.length, results });
});

offerApi.patch(`${MAIN}/flashsalemeta/:id`, (c) => {
  const id = Number(c.req.param('id'));
  const shop = c.get('world').shops.find((each) => flashSaleOf(each).some(({ appExId }) => appExId === id));
  if (!shop) throw new Refusal(404, 'There is no such flash sale');
  shop.stoppedFlashSales.add(id);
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
    isAdded: shop.offers.some(({ name }) => name === `Spend ₹${orderValue} & Get ₹${discountValue} OFF!`),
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
      isAdded: shop.offers.some(
        ({ libraryProductId1, libraryProductId2 }) =>
          libraryProductId1 === first.libraryProductId && libraryProductId2 === second.libraryProductId,
      ),
    };
  });
  return c.json({ count: data.length, data });
});
