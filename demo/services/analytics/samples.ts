import { createHash } from 'node:crypto';
import type {
  AnalyticsCoupon,
  AnalyticsOfferPerformance,
  AnalyticsOfferStat,
  AnalyticsPopularProduct,
  AnalyticsRange,
  BrandOfferDetails,
  KirovoOfferMetrics,
  OnlineVisitorsMetrics,
} from '@/core/api/types/analytics';
import { DAY_MS, inDays } from '../../samples/days';
import type { Shop } from '../../worlds/world';
import { libraries, unitLabel } from '../catalogue/products';
import { isRecommended } from '../catalogue/recommendationApi';
import { type Offer, offersOf } from '../offers/offers';
import { sum } from './period';

/** Sample figures that can't be computed from orders. They differ by day, but are the same in every run. */

const SAMPLED_DAYS = 122;
const POPULAR_PRODUCTS = 8;

/** Noon of each day with sample data in the range. Counted from the range's start, which is midnight on the phone. */
function daysIn({ isEstablished, orders }: Shop, { startDate, endDate }: AnalyticsRange): number[] {
  if (!isEstablished || orders.length === 0) return [];
  const now = Date.now();
  const tooEarly = Math.max(0, Math.ceil((now - startDate) / DAY_MS) - SAMPLED_DAYS);
  const days = [];
  for (let day = startDate + tooEarly * DAY_MS; day < Math.min(endDate, now); day += DAY_MS)
    days.push(day + DAY_MS / 2);
  return days;
}

/** A number from 0 to below 1, which is always the same for the same thing and day. */
const luck = (thing: unknown, noon: number) =>
  createHash('md5')
    .update(`${thing} ${Math.floor(noon / DAY_MS)}`)
    .digest()
    .readUInt16BE() /
  2 ** 16;

/** The number of days on which an event with this daily chance happened. */
const timesOf = (thing: unknown, days: number[], chance: number) =>
  days.filter((noon) => luck(thing, noon) < chance).length;

export function onlineVisitors(shop: Shop, range: AnalyticsRange) {
  const visitors = daysIn(shop, range).map((noon) => {
    const count = 18 + Math.floor(30 * luck('visitors', noon));
    return { date: new Date(noon).toISOString(), count, potentialSales: count * 240 };
  });
  return {
    totalVisitors: sum(visitors, ({ count }) => count),
    potentialSales: sum(visitors, ({ potentialSales }) => potentialSales),
    visitors: visitors.map(({ count: _, ...day }) => day),
  } satisfies OnlineVisitorsMetrics;
}

/** Recommended products. An added product stays in the list until its recommendation is accepted. */
export function popularProducts(shop: Shop, range: AnalyticsRange): AnalyticsPopularProduct[] {
  const days = daysIn(shop, range);
  if (days.length === 0) return [];
  return libraries[shop.kind].all
    .filter((product) => isRecommended(shop, product))
    .map((product) => ({ product, demand: sum(days, (noon) => 100 * luck(product.displayName, noon)) }))
    .sort((a, b) => b.demand - a.demand)
    .slice(0, POPULAR_PRODUCTS)
    .map(({ product: { libraryProductId, imageUrl, displayName, mrp, unit, uom } }) => ({
      productId: libraryProductId,
      image: imageUrl,
      displayName,
      mrp,
      unitString: `${unit} ${unitLabel(uom)}`,
    }));
}

function offerStat(offer: Offer, days: number[]): AnalyticsOfferStat {
  const { id: offerId, name: offerName, offerShareImageUrl } = offer;
  const totalRedemptions = timesOf(offerName, days, 0.06);
  const stat = { offerId, offerName, offerShareImageUrl, totalRedemptions };
  if (offer.offerType !== 'SPECIAL_BOGO_OFFER') {
    const { image, activeStatus, spendAmount } = offer;
    return { ...stat, image, activeStatus, totalSales: totalRedemptions * spendAmount };
  }
  const { sellingPrice = 0, mrp, inStock } = offer.retailerProduct?.sellingStores?.[0] ?? {};
  return {
    ...stat,
    image1: offer.productImage1,
    Image2: offer.productImage2,
    sellingPrice,
    mrp,
    activeStatus: inStock,
    totalSales: totalRedemptions * sellingPrice,
  };
}

/** The results of the shop's own offers, of one type or of all. */
export function offerPerformance(shop: Shop, range: AnalyticsRange, offerType?: string) {
  const days = daysIn(shop, range);
  const offers = offersOf(shop)
    .all.filter((offer) => !offerType || offer.offerType === offerType)
    .map((offer) => offerStat(offer, days));
  return {
    totalSales: sum(offers, ({ totalSales }) => totalSales),
    activeOffers: offers.filter(({ activeStatus }) => activeStatus).length,
    totalRedemptions: sum(offers, ({ totalRedemptions }) => totalRedemptions),
    offers,
  } satisfies AnalyticsOfferPerformance;
}

const COUPONS = [
  { couponId: 17, couponCode: 'NAMASTE50', discount: 50, leastOrder: 400, chance: 0.2 },
  { couponId: 18, couponCode: 'KIRANA100', discount: 100, leastOrder: 900, chance: 0.06 },
  { couponId: 19, couponCode: 'PEHLA25', discount: 25, leastOrder: 200, chance: 0.12 },
];

export function coupons(shop: Shop, range: AnalyticsRange): AnalyticsCoupon[] {
  const days = daysIn(shop, range);
  if (days.length === 0) return [];
  return COUPONS.map(({ couponId, couponCode, discount, leastOrder, chance }) => {
    const totalRedemptions = timesOf(couponCode, days, chance);
    return {
      couponId,
      couponCode,
      validTill: inDays(30),
      campaignName: `₹${discount} off your order`,
      description: `On orders above ₹${leastOrder}`,
      totalSales: totalRedemptions * leastOrder,
      totalSavings: totalRedemptions * discount,
      totalRedemptions,
    };
  });
}

/** The results of the offers that the marketplace pays for, in total and by kind. */
export function kirovoOffers(
  shop: Shop,
  range: AnalyticsRange,
): { metrics: KirovoOfferMetrics; details: BrandOfferDetails } {
  const days = daysIn(shop, range);
  const used = coupons(shop, range);
  const kirovoCoupon = {
    sales: sum(used, ({ totalSales }) => totalSales),
    savings: sum(used, ({ totalSavings }) => totalSavings),
    noOfCouponsRedeemed: sum(used, ({ totalRedemptions }) => totalRedemptions),
  };
  const flashOrders = timesOf('flash sale', days, 0.2);
  const flashSale = {
    savings: flashOrders * 18,
    totalRedemptions: flashOrders,
    customerCount: Math.ceil(flashOrders * 0.7),
  };
  const scratched = timesOf('scratch card', days, 0.15);
  const scratchCard = { customerCount: scratched, savings: scratched * 12 };

  const offerOrders = kirovoCoupon.noOfCouponsRedeemed + flashOrders + scratched;
  const savings = kirovoCoupon.savings + flashSale.savings + scratchCard.savings;
  return {
    metrics: {
      offerCreated: used.length + timesOf('new offer', days, 0.15),
      discountAmount: savings,
      offerOrders,
      revenueDueToOffers: kirovoCoupon.sales + (flashOrders + scratched) * 150,
      notificationAndMsgSend: sum(days, (noon) => 20 + Math.floor(60 * luck('messages', noon))),
      newCustomers: Math.floor(offerOrders / 5),
    },
    details: {
      overallContribution: { customerUsingOffers: Math.ceil(offerOrders * 0.6), savingDueToOffers: savings },
      kirovoCoupon,
      flashSale,
      scratchCard,
    },
  };
}
