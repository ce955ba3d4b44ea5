/*
 * Reports which prices of a shop changed lately, and takes in the product list that a retailer
 * uploads. The product, category and nudge routes all start from repriced, which filters the
 * products on sale by period and by who made the change. They then sort, group or count the
 * result. The upload and the nudge share the record in catalogueSyncOf: the upload writes to it,
 * and the nudge lays it over its defaults.
 */
import { Hono } from 'hono';
import type { Data } from '@/core/api/services';
import type { CatalogueSyncMeta, UpdatedCategories, UpdatedProducts } from '@/core/api/types/catalogue';
import { type Demo, type DemoContext, MAIN, pageByOffset, shopFrom } from '../../http/context';
import { daysAgo } from '../../samples/days';
import { kept } from '../../worlds/kept';
import type { Shop } from '../../worlds/world';
import { readFile } from '../account/uploadApi';
import { onSale } from './catalogue';
import { byCategory, bySubCategory, isIn, tileOf } from './categories';
import { type Product, packsOf } from './products';

/** Recently changed prices, and the product lists that a retailer uploads. */
export const syncApi = new Hono<Demo>();

/** Fields that replace those of the default sync record. */
export const catalogueSyncOf = kept((_: Shop): CatalogueSyncMeta => ({}));

/** The start and the end of each period, in days before now. */
const PERIODS = new Map([
  ['LAST_24_HRS', [0, 1]],
  ['LAST_WEEK', [0, 7]],
  ['LAST_MONTH', [0, 30]],
  ['A_MONTH_AGO', [30]],
]);

function repriced(shop: Shop, { priceUpdatedIn = '', updatedBy }: Record<string, string>): Product[] {
  // An unknown period gives an empty list, so from becomes 0 and upTo stays undefined. A_MONTH_AGO
  // has no upTo either, only a start.
  const [from = 0, upTo] = PERIODS.get(priceUpdatedIn) ?? [];
  const [latest, earliest] = [daysAgo(from), upTo ? daysAgo(upTo) : ''];
  // Products without a price change are left out. The times are compared as text, so they must
  // share a format that sorts by time. In LAST_WEEK, a change 5 days ago counts and one 12 days
  // ago doesn't.
  return onSale(shop).filter(
    ({ lastPriceChange: change }) =>
      change && change.at <= latest && change.at > earliest && (!updatedBy || change.by === updatedBy),
  );
}

/**
 * Sorts the given array in place, so it must be a fresh one, as the filtered list from repriced
 * is. The shop's own list would be reordered.
 */
function sorted(shop: Shop, products: Product[], sort?: string): Product[] {
  const changedAt = ({ lastPriceChange }: Product) => Date.parse(lastPriceChange?.at ?? '');
  if (sort === 'RECENTLY_UPDATED_LAST') return products.sort((a, b) => changedAt(a) - changedAt(b));
  // Any other sort, or none, means the latest change first. Only the best sellers need the sums
  // below.
  if (sort !== 'TOP_SELLING_PRODUCTS') return products.sort((a, b) => changedAt(b) - changedAt(a));
  const sold = new Map<unknown, number>();
  for (const { retailerProductId, quantity } of shop.orders.flatMap(
    (order) => order.retailer_products ?? [],
  )) {
    // Adds up each pack over all orders: 2 in one order and 3 in another make 5.
    sold.set(retailerProductId, (sold.get(retailerProductId) ?? 0) + quantity);
  }
  // Orders name packs, so a product's sales are the sum over its packs: 5 of one and 4 of another
  // rank it with 9.
  const soldOf = (product: Product) => packsOf(product).reduce((sum, { id }) => sum + (sold.get(id) ?? 0), 0);
  return products.sort((a, b) => soldOf(b) - soldOf(a));
}

const shopInPath = (c: DemoContext) => shopFrom(c, c.req.param('code'));

syncApi.get('/store/store-catalogue-product/:code', (c) => {
  const shop = shopInPath(c);
  const { selectedCategory, sort } = c.req.query();
  const found = repriced(shop, c.req.query()).filter(
    (each) => !selectedCategory || isIn(selectedCategory)(each),
  );
  // Sorted before paging, so that the order runs on from one page to the next.
  const { results } = pageByOffset(c, sorted(shop, found, sort));
  return c.json({ data: { products: results } } satisfies Data<UpdatedProducts>);
});

/** All categories with matching products, also while one of them is selected. */
syncApi.get('/store/store-catalogue-category/:code', (c) => {
  const categories = byCategory(repriced(shopInPath(c), c.req.query())).map((category) => ({
    ...tileOf(category),
    children: bySubCategory(category.categoryId, category.products).map(({ products, ...part }) => part),
  }));
  return c.json({ data: { categories } } satisfies Data<UpdatedCategories>);
});

syncApi.get('/store/store-catalogue-nudge/:code', (c) => {
  const shop = shopInPath(c);
  // The period has to agree with priceUpdateDays below, which tells the app 7 days.
  const products = repriced(shop, { priceUpdatedIn: 'LAST_WEEK', updatedBy: 'KIROVO' });
  // The shop's record is spread last, so a field set there wins over the computed one, for example
  // a showMessage of false although prices have changed.
  const data = {
    isSmartCatalogue: true,
    totalPriceUpdatedNumber: products.length,
    priceUpdateDays: 7,
    lastUpdatedDate: daysAgo(40),
    showMessage: products.length > 0,
    showDetailNudge: true,
    categories: byCategory(products).map(({ categoryId, displayName, productCount }) => ({
      categoryCode: categoryId,
      name: displayName,
      count: productCount,
    })),
    ...catalogueSyncOf(shop),
  };
  return c.json({ data } satisfies Data<CatalogueSyncMeta>);
});

/** A shop that maintains its own prices isn't asked for another upload after this. */
syncApi.post(`${MAIN}/productexports/`, async (c) => {
  await readFile(c, 'file', /./);
  const sync = catalogueSyncOf(shopFrom(c, String((await c.req.parseBody()).storeId ?? '')));
  // Changes the kept record itself, which is how the nudge route gets to see the new date.
  sync.lastUpdatedDate = daysAgo(0);
  // Compares with false on purpose: an absent value stands for the default of true, and such a
  // shop keeps the computed message.
  if (sync.isSmartCatalogue === false) sync.showMessage = false;
  return c.json({ status: 'PENDING' });
});

/**
 * One line for each pack, so a product sold in two sizes appears twice. The fields aren't quoted,
 * so none of them may contain a comma.
 */
const SAMPLE_SHEET = [
  'Product Name,Category,Quantity,Unit,MRP,Selling Price,In Stock',
  'Toor Dal,Dals & Pulses,1,kg,189,172,Yes',
  'Toor Dal,Dals & Pulses,500,g,98,90,Yes',
  'Groundnut Oil,Cooking Oils,1,L,215,198,Yes',
  'Neem Soap,Bath & Hands,125,g,44,41,No',
];

export const sampleSheet = new Hono<Demo>().get('/files/sample_file.csv', (c) =>
  c.body(`${SAMPLE_SHEET.join('\r\n')}\r\n`, 200, { 'Content-Type': 'text/csv; charset=utf-8' }),
);
