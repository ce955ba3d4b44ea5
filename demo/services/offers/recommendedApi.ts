import { Hono } from 'hono';
import type {
  RecommendedComboOffer,
  RecommendedComboProduct,
  RecommendedOffers,
  RecommendedValueOffer,
} from '@/core/api/types/offers';
import { type Demo, shopFrom } from '../../http/context';
import { pictureOf } from '../../outside/pictures/pictureOf';
import type { Shop } from '../../worlds/world';
import { onSale } from '../catalogue/catalogue';
import { type Product, packsOf } from '../catalogue/products';
import { offersOf } from './offers';

/** The offers that the marketplace recommends to a shop. */
export const recommendedApi = new Hono<Demo>();

const DISCOUNTS = [
  { orderValue: 400, discountValue: 40 },
  { orderValue: 800, discountValue: 100 },
];
const GIFT_FROM = 1500;
const DEAREST_GIFT = 80;
const COMBOS = 3;

const inStock = (shop: Shop) => onSale(shop).filter((product) => packsOf(product)[0]?.inStock);

const listOf = <Offer>(data: Offer[]) => ({ count: data.length, data }) satisfies RecommendedOffers<Offer>;

function valueOffers(shop: Shop): RecommendedValueOffer[] {
  const runningFrom = (orderValue: number) =>
    offersOf(shop).all.flatMap((offer) =>
      offer.offerType !== 'SPECIAL_BOGO_OFFER' && offer.spendAmount === orderValue ? [offer] : [],
    );
  const discounts = DISCOUNTS.map(({ orderValue, discountValue }, index) => ({
    id: index + 1,
    isValueOffer: true,
    orderValue,
    discountValue,
    orderValueString: `on orders above ₹${orderValue}`,
    discountString: `Flat ₹${discountValue} OFF`,
    productImage: pictureOf('discount', 'b8238e', `₹${discountValue} OFF`),
    isAdded: runningFrom(orderValue).some(({ discountAmount }) => discountAmount === discountValue),
  }));

  const gift = inStock(shop).find(({ mrp }) => mrp <= DEAREST_GIFT);
  if (!gift) return discounts;
  const { libraryProductId: id, displayName, mrp, unit, uom } = gift;
  const spendOffer = {
    id,
    isValueOffer: false,
    orderValue: GIFT_FROM,
    orderValueString: `on orders above ₹${GIFT_FROM}`,
    discountString: `Free ${displayName}`,
    productImage: gift.imageUrl,
    isAdded: runningFrom(GIFT_FROM).some((offer) => offer.offerRetailerProduct?.libraryProductId === id),
    spendOfferProductDetails: { id, displayName, mrp, unit, uom },
  };
  return [...discounts, spendOffer];
}

const halfOf = (product: Product): RecommendedComboProduct => ({
  displayName: product.displayName,
  image: product.imageUrl,
  unit: product.unit,
  uom: product.uom,
  primaryCategoryId: product.primaryCategoryId,
  library_product_id: product.libraryProductId,
  mrp: product.mrp,
});

function combos(shop: Shop): RecommendedComboOffer[] {
  const products = inStock(shop).slice(0, 2 * COMBOS);
  return products.flatMap((first, index) => {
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
}

recommendedApi.get('/offers/recommended/value-spend/:code', (c) =>
  c.json(listOf(valueOffers(shopFrom(c, c.req.param('code'))))),
);

recommendedApi.get('/offers/recommended/combo/:code', (c) =>
  c.json(listOf(combos(shopFrom(c, c.req.param('code'))))),
);
