import { retailer } from '../../testing';
import type { WorldWish } from '../service';

const DAY_MINUTES = 24 * 60;
const daysAgo = (days: number) => Date.now() - days * DAY_MINUTES * 60_000;

async function shopWith(wish: WorldWish = {}) {
  const shop = await retailer(wish);
  const figures = async (name: string, [from, to] = [7, 0], query = '') => {
    const range = `startDate=${daysAgo(from)}&endDate=${daysAgo(to)}`;
    return (await shop.ask('GET', `/homedelivery/v1/${name}/${shop.code}?${range}${query}`)).body;
  };
  return { ...shop, figures };
}

const order = (
  name: string,
  days: number,
  status: 'PENDING' | 'DELIVERED' | 'CANCELLED',
  ...products: string[]
) => ({
  customer: { name, phoneNumber: `900001000${name.length}` },
  minutesAgo: days * DAY_MINUTES + 1,
  status,
  retailer_products: products.map((product) => ({ name: product, quantity: 1 })),
});

const WEEK: WorldWish = {
  products: [
    { name: 'Tea', mrp: 100, sellingPrice: 90 },
    { name: 'Salt', mrp: 20 },
  ],
  orders: [
    order('Asha', 0, 'PENDING', 'Tea', 'Salt'),
    { ...order('Imran', 2, 'DELIVERED', 'Tea'), payment: { mode: 'DIGITAL' } },
    order('Lakshmi', 3, 'CANCELLED', 'Salt'),
    order('Asha', 20, 'DELIVERED', 'Salt'),
  ],
};

test('sales, losses and customers follow from the orders of the period', async () => {
  const { figures } = await shopWith(WEEK);
  expect(await figures('analyticsorderdetail')).toMatchObject({
    totalSales: 200,
    orderCount: 3,
    deliveredOrdersSales: 90,
    inProgressOrdersSales: 110,
    cancelledOrdersSales: 20,
    rateOfCancellation: 33.33,
    customerLoss: 1,
  });
  expect(await figures('storeordercountmeta')).toEqual({
    digitalOrders: 1,
    digitalSales: 90,
    cashOrders: 1,
    cashSales: 110,
  });
  expect((await figures('analyticsnewcustomer')).results).toMatchObject([
    { name: 'Imran', phoneNumber: '9000010005', savings: 10 },
  ]);
  expect((await figures('analyticstopcustomer')).results).toMatchObject([
    { name: 'Asha', orderCount: 1 },
    { name: 'Imran' },
  ]);
  expect(await figures('topproductsold', [7, 0], '&offset=0&limit=1')).toMatchObject({
    count: 2,
    results: [{ displayName: 'Tea', orderCount: 2, customerCount: 2 }],
  });
  expect(await figures('overallmatric', [30, 10])).toMatchObject({ totalSales: 20, totalOrders: 1 });
});

test.each([
  'overallmatric',
  'analyticsorderdetail',
  'shoponlinevisitors',
  'kirovooffers',
  'storereviewsummary',
])('%s of the sample differs in each of three months, and from a time before them', async (name) => {
  const { figures } = await shopWith();
  const months = await Promise.all([30, 60, 90, 400].map((days) => figures(name, [days, days - 30])));
  expect(new Set(months.map((month) => JSON.stringify(month))).size).toBe(4);
});

test('a period that is none is refused, and one of all times is answered', async () => {
  const { ask, code } = await shopWith();
  const path = `/homedelivery/v1/shoponlinevisitors/${code}`;
  expect((await ask('GET', `${path}?startDate=soon&endDate=1`)).status).toBe(400);
  expect((await ask('GET', `${path}?startDate=0&endDate=999999999999999`)).body.visitors).toHaveLength(122);
});

test('asked without a shop, the categories are those of the shop whose figures were asked', async () => {
  const { ask, session } = await retailer({ sample: 'two shops' });
  await ask('GET', `/homedelivery/v1/catalogdetails/${session.stores[1]?.code}`);
  const { body } = await ask('GET', '/homedelivery/v1/storecategory/');
  expect(body.results[0]).toMatchObject({ displayName: 'Mithai' });
});
