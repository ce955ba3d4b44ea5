import { button, holdBack, pullDown } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';
import {
  card,
  chooseLastSevenDays,
  DAY_MINUTES,
  openDashboard,
  queriesOf,
  reported,
  watchSharing,
} from './dashboard';

const PERIOD_PATHS = [
  '/overallmatric/',
  '/analyticsorderdetail/',
  '/storereviewsummary/',
  '/shopoffers/',
  '/topunavailableproduct/',
  '/storeordercountmeta/',
  '/shoponlinevisitors/',
  '/kirovooffers/',
  '/topproductsold/',
  '/analyticsshoptopcategories/',
];

const days = (first: string, last: string) => ({
  startDate: String(Date.parse(`${first}T00:00:00.000+05:30`)),
  endDate: String(Date.parse(`${last}T23:59:59.999+05:30`)),
});

const sale = (time: string, sellingPrice: number) => ({
  createdAt: new Date(`${time}+05:30`).toISOString(),
  status: 'DELIVERED',
  retailer_products: [{ sellingPrice, quantity: 1 }],
});

/** Sales just inside and outside the periods of 5 June 2024. Each price sets another digit of the sums. */
const AT_THE_EDGES = [
  sale('2024-06-05T00:00:00.000', 1),
  sale('2024-06-04T23:59:59.999', 20),
  sale('2024-05-29T00:00:00.000', 300),
  sale('2024-05-28T23:59:59.999', 4000),
];

test('each period has its own label, requests and figures', async ({ page }) => {
  const world = await signIn(page, { orders: AT_THE_EDGES });
  const storeId = String(world.shops[0]?.code);
  const sales = card(page, 'Overall Metrics').getByRole('group').filter({ hasText: 'Total Sales' });
  const lastAsked = () =>
    Promise.all(PERIOD_PATHS.map(async (path) => (await queriesOf(world, path)).at(-1)));
  await page.clock.setFixedTime('2024-06-05T23:50+05:30');

  const release = await holdBack(page, /overallmatric/);
  await openDashboard(page);
  // The other requests don't wait for the overall figures; only the page does.
  const june = days('2024-06-01', '2024-06-05');
  await expect.poll(lastAsked).toMatchObject([undefined, ...PERIOD_PATHS.slice(1).map(() => june)]);
  await expect(page.getByRole('region')).toHaveCount(0);
  release();
  await expect(sales).toHaveText('₹21Total Sales');
  await expect(button(page, 'JUNE 2024')).toBeVisible();
  await expect(button(page, 'Next month')).toBeDisabled();
  expect(await queriesOf(world, '/catalogdetails/')).toEqual([{ storeId }]);
  expect(await queriesOf(world, '/topunavailableproduct/')).toEqual([june]);
  expect(await queriesOf(world, '/topproductsold/')).toEqual([{ ...june, offset: '0', limit: '5', storeId }]);

  await button(page, 'Previous month').click();
  await expect(sales).toHaveText('₹4,300Total Sales');
  await chooseLastSevenDays(page);
  await expect(sales).toHaveText('₹320Total Sales');
  await expect(page.getByRole('img', { name: /DELIVERED ₹320, IN-PROGRESS ₹0/ })).toBeVisible();
  await expect.poll(lastAsked).toMatchObject(PERIOD_PATHS.map(() => days('2024-05-29', '2024-06-04')));

  await button(page, '29 MAY - 04 JUN').click();
  await page.getByRole('radio', { name: /Today/ }).click();
  await expect(sales).toHaveText('₹1Total Sales');
  await page.clock.setFixedTime('2024-06-06T00:10+05:30');
  await expect(sales).toHaveText('--Total Sales');

  await button(page, 'TODAY').click();
  await page.getByRole('radio', { name: /Select Month/ }).click();
  for (const year of ['2023', '2022', '2021', '2020']) await button(page, year).click();
  await expect(page.getByRole('radio', { name: 'March 2020' })).toBeDisabled();
  await page.getByRole('radio', { name: 'April 2020' }).click();
  await expect(button(page, 'Previous month')).toBeDisabled();
  await expect.poll(lastAsked).toMatchObject(PERIOD_PATHS.map(() => days('2020-04-01', '2020-04-30')));

  await expect.poll(() => reported(world, 'Analytics_Page_Load')).toHaveLength(6);
  expect(await reported(world, 'AnalyticsCalendarDate_Selected')).toMatchObject([
    { Date: 'May 2024' },
    { Date: 'April 2020' },
  ]);
  expect(await reported(world, 'AnalyticsCalendarDate_Clicked')).toMatchObject([
    { Date_Type: 'Last 7 days', Date: '29 May - 04 June 2024' },
    { Date_Type: 'Today', Date: '05 June 2024' },
    { Date_Type: 'Select Month/Year', Date: 'June 2024' },
  ]);
});

test('a card that fails keeps its figures through a pull, but never under another period', async ({
  page,
}) => {
  const world = await signIn(page, { orders: AT_THE_EDGES });
  const title = page.getByRole('heading', { name: 'Overall Metrics' });
  await page.clock.setFixedTime('2024-06-05T12:00+05:30');
  await openDashboard(page);
  await expect(card(page, 'Mode of Payments')).toContainText('₹21');
  await expect(card(page, 'Order Details')).toContainText('₹21');

  await world.fault({ path: '/homedelivery/v1/storeordercountmeta/*', status: 500 });
  await world.change({ orders: [...AT_THE_EDGES, sale('2024-06-02T12:00', 500)] });
  const release = await holdBack(
    page,
    new RegExp(`analyticsorderdetail.*${days('2024-06-01', '2024-06-05').endDate}`),
  );
  const failed = page.waitForResponse(/storeordercountmeta/);
  await pullDown(title);
  await failed;
  await expect(card(page, 'Overall Metrics')).toContainText('₹521');
  await expect(card(page, 'Mode of Payments')).toContainText('₹21');

  // June's orders are still loading when May is chosen.
  const dropped = page.waitForEvent('requestfailed', (request) =>
    request.url().includes('analyticsorderdetail'),
  );
  await button(page, 'Previous month').click();
  release();
  await dropped;
  await expect(card(page, 'Order Details')).toContainText('₹4,300');
  await expect(card(page, 'Mode of Payments')).toBeHidden();
  await button(page, 'SECTIONS').click();
  await expect(button(page, 'Online Catalogue')).toBeVisible();
  await expect(button(page, 'Mode of Payments')).toBeHidden();
});

test('after the error block and RETRY all sections stand, and SECTIONS jumps to each', async ({ page }) => {
  const { fault } = await signIn(page, {});
  await openDashboard(page);
  await expect(card(page, 'Overall Metrics')).toBeVisible();
  await fault({ path: '/homedelivery/v1/overallmatric/*', times: 1, status: 500 });
  await chooseLastSevenDays(page);
  await expect(page.getByRole('alert')).toContainText('Something went wrong', { ignoreCase: true });
  await expect(page.getByRole('region')).toHaveCount(0);

  await button(page, 'RETRY').click();
  const headings = page.getByRole('region').getByRole('heading');
  await expect(headings).toHaveText([
    'Overall Metrics',
    'Order Details',
    'Online Visitors',
    'Kirovo Offers',
    'Shop Offers Performance',
    'Online Catalogue',
    'Popular Products',
    'Top Products Sold',
    'Top Categories Sold',
    /^\d+ Compliments$/,
    '1 Negative Review',
    'Mode of Payments',
  ]);

  const topOf = async (title: string) => Math.round((await card(page, title).boundingBox())?.y ?? 0);
  const top = await topOf('Overall Metrics');
  const sheet = page.getByRole('dialog', { name: 'Sections' });
  let onView = 'Overall Metrics';
  for (const title of (await headings.allInnerTexts()).reverse()) {
    await button(page, 'SECTIONS').click();
    // The last card can't be scrolled to the top, since nothing follows it.
    if (onView !== 'Mode of Payments') await expect(button(sheet, onView)).toContainText('·');
    await button(sheet, title).click();
    await expect(sheet).toBeHidden();
    await expect(card(page, title).getByRole('heading')).toBeInViewport();
    if (title !== 'Mode of Payments')
      await expect.poll(async () => Math.abs((await topOf(title)) - top)).toBeLessThanOrEqual(1);
    onView = title;
  }
});

test('the shop’s link, a best seller and a compliment go to customers', async ({ page }) => {
  await watchSharing(page);
  const order = { minutesAgo: 2 * DAY_MINUTES, retailer_products: [{ name: 'Tea' }] };
  const { shops } = await signIn(page, { products: [{ name: 'Tea', mrp: 90 }], orders: [order] });
  await openDashboard(page);
  await chooseLastSevenDays(page);

  await button(page, 'Share Shop Link').click();
  await button(page, 'Others').click();
  await expect(page).toHaveTitle(new RegExp(`^image/.* I am online.*store_id=${shops[0]?.code}`));
  // The closed sheet returns the focus to its button, which scrolls the page: wait for that.
  await expect(button(page, 'Share Shop Link')).toBeFocused();
  await button(card(page, 'Top Products Sold'), 'SHARE').click();
  await expect(page).toHaveTitle(
    /^text Buy Tea from Shree Ganesh Kirana just @₹90 .*analytics_top_product_sold/,
  );
  await button(card(page, 'Top Categories Sold'), 'Share').click();
  await expect(page).toHaveTitle(/key_category_type_id=atta_rice_dal&.*analytics_top_categories_sold/);

  await button(page, /^01 Exciting Offers/).click();
  await button(page, 'SHARE WITH CUSTOMERS').click();
  await button(page, 'Others').click();
  await expect(page).toHaveTitle(/^image\/png .* I received \*1 EXCITING OFFERS\*/);
  await button(page.getByRole('dialog'), 'Back').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(card(page, /Compliments$/)).toBeInViewport();
});
