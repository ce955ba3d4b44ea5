import { button, holdBack, pullDown } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import { DAY_MINUTES, openDetails, queriesOf } from './dashboard';

const FLOURS = Array.from({ length: 25 }, (_, index) => ({
  name: `Flour ${index + 1}`,
  category: 'atta-rice-dal',
}));
const SOLD = [...FLOURS, { name: 'Milk', category: 'dairy-bread' }];
const SHOP = {
  products: [...SOLD, { name: 'Soap', category: 'personal-care' }],
  orders: [{ minutesAgo: 2 * DAY_MINUTES, retailer_products: SOLD.map(({ name }) => ({ name })) }],
};

const rows = (page: Page) => page.getByRole('listitem');
const names = async (page: Page) => (await rows(page).allInnerTexts()).map((row) => row.split('\n')[0]);

async function openList(page: Page) {
  await openDetails(page, 'Top Products Sold', 'SEE ALL');
  await expect(button(page, 'Atta, Rice & Dal')).toBeVisible();
  await expect(rows(page).first()).toContainText('Flour');
}

/** Scrolls down until `isThere` returns true, and adds the names of all rows on the way to `seen`. */
async function scrollUntil(page: Page, seen: Set<unknown>, isThere: () => boolean | Promise<boolean>) {
  await page.mouse.move(180, 400);
  const step = async () => {
    for (const name of await names(page)) seen.add(name);
    await page.mouse.wheel(0, 400);
    return isThere();
  };
  await expect.poll(step, { intervals: [50], timeout: 30_000 }).toBe(true);
}

test('25 best sellers come in three pages, also when one fails at first', async ({ page }) => {
  const world = await signIn(page, SHOP);
  await world.fault({ path: '/homedelivery/v1/topproductsold/*?*offset=10*', times: 1, status: 500 });
  await openList(page);
  const seen = new Set();
  await scrollUntil(page, seen, () => button(page, 'RETRY').isVisible());
  await expect(rows(page).filter({ hasText: 'Flour 10' })).toBeVisible();
  await button(page, 'RETRY').click();
  await scrollUntil(page, seen, () => seen.has('Flour 25'));

  expect(seen).toEqual(new Set(FLOURS.map(({ name }) => name)));
  const pages = (await queriesOf(world, '/topproductsold/')).filter(({ categoryId }) => categoryId);
  expect(pages).toMatchObject(
    ['0', '10', '10', '20'].map((offset) => ({ offset, limit: '10', categoryId: 'atta-rice-dal' })),
  );
  expect(await queriesOf(world, '/storecategory/')).toEqual([{}]);
});

test('a change of category while a page loads shows no row of the old one', async ({ page }) => {
  await signIn(page, SHOP);
  await openList(page);
  const release = await holdBack(page, /topproductsold.*offset=10/);
  let isAsked = false;
  page.on('request', (request) => {
    isAsked ||= request.url().includes('offset=10');
  });
  await scrollUntil(page, new Set(), () => isAsked);

  const cancelled = page.waitForEvent('requestfailed', (request) => request.url().includes('offset=10'));
  await button(page, 'Atta, Rice & Dal').click();
  await button(page.getByRole('dialog'), 'Dairy & Bread').click();
  release();
  await cancelled;
  await expect.poll(() => names(page)).toEqual(['Milk']);
  await expect(rows(page)).toBeInViewport();

  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Dairy & Bread').click();
  await button(page.getByRole('dialog'), 'Personal Care').click();
  await expect(page.getByText('No Products Found')).toBeVisible();
});

test('all categories stand behind the five of the card, and a failed pull ends with RETRY', async ({
  page,
}) => {
  const everything = { minutesAgo: 2 * DAY_MINUTES, retailer_products: Array(60).fill({}) };
  const world = await signIn(page, { manyOrders: { closed: 100 }, orders: [everything] });
  await openDetails(page, 'Top Categories Sold', 'SEE ALL');
  await expect(rows(page).nth(5)).toContainText('Total Sales:');
  expect(Object.keys((await queriesOf(world, '/analyticsshoptopcategories/')).at(-1) ?? {})).toEqual([
    'startDate',
    'endDate',
    'storeId',
  ]);

  await world.fault({ path: '/homedelivery/v1/analyticsshoptopcategories/*', times: 1, status: 500 });
  await pullDown(rows(page).first());
  await button(page, 'RETRY').click();
  await expect(rows(page).nth(5)).toBeVisible();
});
