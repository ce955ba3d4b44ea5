import { Hono } from 'hono';
import type {
  AnalyticsList,
  AnalyticsRange,
  OverallMetrics,
  ProductCatalogue,
  ShopOffersTotals,
} from '@/core/api/types/analytics';
import { type Demo, type DemoContext, MAIN, pageByOffset, shopFrom } from '../../http/context';
import type { Shop } from '../../worlds/world';
import { onSale } from '../catalogue/catalogue';
import { askedRange } from './period';
import * as sales from './sales';
import * as samples from './samples';

export const analyticsApi = new Hono<Demo>();

type Figures<Answer> = (shop: Shop, range: AnalyticsRange, c: DemoContext) => Answer;

function answer(name: string, figures: Figures<object>) {
  analyticsApi.get(`${MAIN}/${name}/:code`, (c) =>
    c.json(figures(shopFrom(c, c.req.param('code')), askedRange(c), c)),
  );
}

/** Returns all rows, unless the request sets a limit. */
function answerList<Row>(name: string, rowsOf: Figures<Row[]>) {
  answer(name, (shop, range, c): AnalyticsList<Row> => {
    const results = rowsOf(shop, range, c);
    return c.req.query('limit') ? pageByOffset(c, results) : { count: results.length, results };
  });
}

answer('overallmatric', (shop, range): OverallMetrics => {
  const { totalSales, orderCount } = sales.orderMetrics(shop, range);
  return {
    totalVisitors: samples.onlineVisitors(shop, range).totalVisitors,
    totalSales,
    totalOrders: orderCount,
  };
});
answer('analyticsorderdetail', sales.orderMetrics);
answer('storeordercountmeta', sales.paymentModes);
answer('shoponlinevisitors', samples.onlineVisitors);

analyticsApi.get(`${MAIN}/catalogdetails/:code`, (c) => {
  const products = onSale(shopFrom(c, c.req.param('code')));
  const categories = new Set(products.map(({ primaryCategoryId }) => primaryCategoryId));
  return c.json({
    totalProducts: products.length,
    totalCategories: categories.size,
  } satisfies ProductCatalogue);
});

answerList('analyticsnewcustomer', sales.newCustomers);
answerList('analyticstopcustomer', sales.topCustomers);
answerList('topcancelledProducts', sales.topCancelledProducts);
answerList('topproductsold', (shop, range, c) => sales.topProducts(shop, range, c.req.query('categoryId')));
answerList('analyticsshoptopcategories', sales.topCategories);
answerList('topunavailableproduct', samples.popularProducts);

answer('shopoffers', (shop, range): ShopOffersTotals => {
  const { offers: _, ...totals } = samples.offerPerformance(shop, range);
  return totals;
});
answer('comboofferperformance', (shop, range) => samples.offerPerformance(shop, range, 'SPECIAL_BOGO_OFFER'));
answer('spendofferperformance', (shop, range) =>
  samples.offerPerformance(shop, range, 'SPECIAL_SPEND_OFFER'),
);
answer('valueofferperformance', (shop, range) =>
  samples.offerPerformance(shop, range, 'SPECIAL_VALUE_OFFER'),
);

answer('kirovooffers', (shop, range) => samples.kirovoOffers(shop, range).metrics);
answer('kirovoofferdetail', (shop, range) => samples.kirovoOffers(shop, range).details);
answerList('shopcouponperformance', samples.coupons);
