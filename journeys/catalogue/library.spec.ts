/*
 * Adds library products to a shop and takes packs away, by the sheet of one product, by a whole
 * sub-category and from the search. Each test sets its faults before the press they should hit,
 * then checks three sides: the page, the logged requests (with queries for their parameters) and,
 * through sold, what the shop sells in the end. Where reports matter, heard picks out the events
 * by name. Counting requests and events is what proves that nothing was sent twice.
 */
import { REQUEST_TIMEOUT_MS } from '../../src/core/api/http';
import { button, pullDown } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import type { World } from '../world';

const SMART_CATALOGUE = '/products/smart-catalog';
const ADD = '/homedelivery/v1/bulkadd/product/';
const REMOVE = '/homedelivery/v1/bulkremove/product/';

const newShop = { products: [], profile: { setupCompleted: false, setupStages: { productAdd: false } } };
/** A shop that sells one of the two packs of Maida, the 500 g. */
const halfStocked = { products: [{ name: 'Maida', packs: [{}] }], profile: { setupCompleted: false } };

/**
 * The exact name keeps 'Maida' from matching longer names. The filter leaves out rows that are in
 * the DOM but not shown.
 */
const row = (page: Page, name: string) =>
  page.getByRole('group', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const pack = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const sheet = (page: Page) => page.getByRole('dialog');
const toast = (page: Page) => page.getByRole('status').getByText('Error Occurred');

/**
 * Gives an empty list when there is no shop, so a check for [] cannot tell the two apart.
 */
async function sold({ read }: World) {
  const [shop] = await read<{ products: { displayName: string }[] }[]>('/catalogue');
  return shop?.products ?? [];
}

/**
 * One post can carry several events, so the posts are flattened before the names are compared.
 */
async function heard({ events }: World, service: string, name: string) {
  const posts = await events<{ events: { name?: string; properties?: object }[] }>(service);
  return posts.flatMap((post) => post.events).filter((event) => event.name === name);
}

/**
 * Turns '/x?page=2' into { page: '2' }. Values stay strings, a request without a query gives {},
 * and of a repeated key the last value wins.
 */
async function queries({ requests }: World, path: string) {
  const sent = await requests(path, 'GET');
  return sent.map((each) => Object.fromEntries(new URLSearchParams(each.path.split('?')[1])));
}

/** Scrolling hides the strip's labels, which moves the rows. So the press waits until the labels are hidden. */
async function openMaida(page: Page, control = 'Add') {
  await row(page, 'Maida').evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await expect(page.getByText('Bulk Upload')).toBeHidden();
  await button(row(page, 'Maida'), control).click();
}

/**
 * The wheel turns whatever lies under the mouse, so the mouse is first put over the list. Each try
 * scrolls 2000 px and then looks, so the list may go somewhat further than needed.
 */
async function scrollUntil(page: Page, isThere: () => Promise<boolean>) {
  await page.mouse.move(100, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await isThere()).toBe(true);
  }).toPass({ intervals: [100] });
}

test('a new shop adds its first product, at a price that is not above the MRP', async ({ page }) => {
  const world = await signIn(page, newShop);
  await page.goto('/products/all');
  await expect(page.getByText('No product added :(')).toBeVisible();
  await button(page, /Start Adding Products/i).click();
  await openMaida(page);
  // Unticks the 1 kg pack. Only the 500 g pack is sent, which is why one product is expected in
  // the body.
  await pack(page, '1kg').click();
  await field(page, 'MRP, 500g').fill('100');
  await field(page, 'Selling Price, 500g').fill('120');
  await button(page, 'Add Product').click();
  await expect(page.getByRole('alert')).toHaveText('Selling Price should not be greater than MRP');
  // A selling price of 120 above an MRP of 100 is stopped in the sheet, before any request is
  // made.
  expect(await world.requests(ADD)).toEqual([]);

  await field(page, 'Selling Price, 500g').fill('90');
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(pack(page, '500g')).toContainText('₹10 OFF');
  await button(page, 'Add Product').dblclick();
  await expect(page.getByText(/40 Products\s+·\s+1 Added/)).toBeVisible();
  // The double press leads to one request. The prices go out as the strings that were typed.
  expect((await world.requests(ADD)).map(({ body }) => body)).toEqual([
    {
      products: [{ id: expect.any(Number), mrp: '100', sellingPrice: '90' }],
      storeCode: String(world.shops[0]?.code),
    },
  ]);
  await expect.poll(() => heard(world, 'attribution', 'Products_Added')).toHaveLength(1);
  // The store also gets updates without setup stages; those are left out before counting.
  const stageUpdates = (await world.requests('/store/', 'PATCH')).filter(({ body }) => body?.setupStages);
  expect(stageUpdates).toMatchObject([{ body: { setupStages: { productAdd: true } } }]);

  await button(page, 'Back').click();
  await expect(row(page, 'Maida')).toContainText('₹90₹100');
});

test('a half that succeeded is not sent again, and the list waits until the sheet is closed', async ({
  page,
}) => {
  const world = await signIn(page, halfStocked);
  // The change has two halves: unticking 500 g removes a pack, and the ticked 1 kg is added. Only
  // the adding fails, on both presses.
  await world.fault({ path: ADD, times: 2, status: 400 });
  await page.goto(SMART_CATALOGUE);
  await openMaida(page);
  await pack(page, '500g').click();
  await field(page, 'Selling Price, 1kg').fill('55.50');

  await button(page, 'Update Product').click();
  await expect(toast(page)).toBeVisible();
  // The removal has already gone through by now, so the pattern accepts the button whatever word
  // stands before 'Product'.
  await button(sheet(page), /Product$/).click();
  await expect.poll(() => world.requests(ADD)).toMatchObject([{ status: 400 }, { status: 400 }]);
  await expect(field(page, 'Selling Price, 1kg')).toHaveValue('55.50');
  expect(await world.requests(REMOVE)).toHaveLength(1);
  // The recommendations were loaded once when the page opened. They are asked for again only when
  // the sheet is closed, which makes the second request below.
  expect(await world.requests('/recommendedcategory/?')).toHaveLength(1);

  await button(page, 'Close').click();
  await expect(page.getByText('1 Added')).toBeHidden();
  expect(await world.requests('/recommendedcategory/?')).toHaveLength(2);
  // The 500 g pack is gone and the 1 kg pack never came, so the shop sells nothing.
  expect(await sold(world)).toEqual([]);
});

for (const [day, fault] of Object.entries({
  hangs: { hang: true },
  'loses its answer': { breakOff: true },
})) {
  test(`a change of packs that ${day} is made once, at the typed price`, async ({ page }) => {
    await page.clock.install();
    const world = await signIn(page, halfStocked);
    // Each half of the change has its own address and therefore needs its own fault.
    for (const path of [ADD, REMOVE]) await world.fault({ path, times: 1, ...fault });
    await page.goto(SMART_CATALOGUE);
    await openMaida(page);
    await pack(page, '500g').click();
    await field(page, 'Selling Price, 1kg').fill('55');
    await button(page, 'Update Product').click();

    // After a silence nothing has been changed, so the user is told and has to press again. With a
    // lost answer both halves were carried out, and the sheet closes without another press.
    if ('hang' in fault) {
      await expect.poll(() => world.requests('/bulk')).toHaveLength(2);
      await page.clock.fastForward(REQUEST_TIMEOUT_MS);
      await expect(toast(page)).toBeVisible();
      await button(page, 'Update Product').click();
    }
    await expect(sheet(page)).toBeHidden();
    // One entry means that the old pack is gone and the new one was added once.
    expect(await sold(world)).toMatchObject([{ displayName: 'Maida', unit: 1, sellingPrice: 55 }]);
  });
}

test('a shop that is open can add a pack, but not change those it sells', async ({ page }) => {
  // Only the products are taken from halfStocked, not its unfinished setup. In a shop that is set
  // up, the packs it sells are locked.
  await signIn(page, { products: halfStocked.products });
  await page.goto(SMART_CATALOGUE);
  await openMaida(page, '500g');
  await expect(pack(page, '500g')).toBeDisabled();
  await expect(field(page, 'Selling Price, 500g')).not.toBeEditable();
  await button(page, 'Add Product').click();
  await expect(button(row(page, 'Maida'), '✓ Added')).toBeVisible();
});

test('the sections of a tile that was left never show, and a reload keeps the tile', async ({ page }) => {
  const world = await signIn(page, { products: [] });
  const tile = (name: RegExp) => page.getByRole('tab', { name });
  await world.fault({ path: '/homedelivery/v1/recommendedcategory/', times: 1, status: 500 });
  await world.fault({ path: '/homedelivery/v1/recommendedcategory/atta-rice-dal', hang: true });
  await page.goto(SMART_CATALOGUE);
  await button(page, 'RETRY').click();
  await expect.poll(() => world.requests('/recommendedcategory/atta')).toHaveLength(1);
  // Leaving the tile cancels its hanging request. The wait is set up before the press, because the
  // cancelling may follow at once.
  const dropped = page.waitForEvent('requestfailed', (request) => request.url().includes('atta-rice-dal'));
  await tile(/Bulk Upload/).click();
  await dropped;
  await expect(page.getByText('Upload Your Catalogue')).toBeVisible();

  await tile(/Oil, Ghee/).click();
  // Noted before the product is added: the label has to change afterwards, while the tile stays
  // selected.
  const count = await tile(/Oil, Ghee/).getAttribute('aria-label');
  await button(page, 'Add').first().click();
  await button(page, 'Add Product').click();
  await expect(button(page, '✓ Added')).toBeVisible();
  await expect(tile(/Oil, Ghee/)).toHaveAttribute('aria-selected', 'true');
  await expect(tile(/Oil, Ghee/)).not.toHaveAttribute('aria-label', count ?? '');

  await button(page, 'Browse Products').click();
  const lastSection = sheet(page).getByRole('button').last();
  // The name is read before the press, as it is needed to find the heading once the choice is
  // made.
  const name = await lastSection.innerText();
  await lastSection.click();
  await expect(page.getByRole('heading', { name })).toBeInViewport();
});

test('a whole sub-category is added once, after a refusal and a silence, with its answer lost', async ({
  page,
}) => {
  const world = await signIn(page, newShop);
  const path = '/homedelivery/v1/bulkadd/category/';
  // The faults on this address are used up in the order in which they are set, one for each press
  // on ADD: refused, silent, then done with its answer lost.
  await world.fault({ path, times: 1, status: 400 });
  await world.fault({ path, times: 1, hang: true });
  await world.fault({ path, times: 1, breakOff: true });
  await page.clock.install();
  const pages = async () => (await queries(world, '/search/recommendedproduct')).map((query) => query.page);
  await page.goto(SMART_CATALOGUE);
  await button(page, 'See all: Atta & Flours').click();
  await pullDown(row(page, 'Sharbati Wheat Atta'));
  // Pulling down asks for page 1 again. Reaching the end of the list then asks for page 2, and
  // only once.
  await expect.poll(pages).toEqual(['1', '1']);
  await scrollUntil(page, async () => (await pages()).length > 2);
  expect(await pages()).toEqual(['1', '1', '2']);

  await button(page, 'ADD ALL').click();
  await expect(sheet(page)).toContainText('Add 40 Product(s)?40 product(s) under “Atta & Flours”');
  await button(sheet(page), 'ADD').click();
  await expect(toast(page)).toBeVisible();
  await button(sheet(page), 'ADD').click();
  // The second request must be on its way before the clock jumps, or its time limit would not run
  // out.
  await expect.poll(() => world.requests(path)).toHaveLength(2);
  await page.clock.fastForward(REQUEST_TIMEOUT_MS);
  await expect(toast(page)).toBeVisible();
  await button(sheet(page), 'ADD').click();
  await expect(page.getByText(/40 Products\s+·\s+40 Added/)).toBeVisible();
  // All 40 were added by the third request, though its answer was lost. Three presses also lead to
  // a single report.
  expect(await sold(world)).toHaveLength(40);
  await expect
    .poll(() => heard(world, 'attribution', 'Products_Added'))
    .toMatchObject([{ properties: { type: 'Recommended Products' } }]);

  await button(page, 'See all: Atta & Flours').click();
  await expect(button(page, 'ADDED')).toBeDisabled();
});

test('a search asks once for each pause in typing, and again after a product was added', async ({ page }) => {
  await page.clock.install();
  const world = await signIn(page, { products: [] });
  const searched = async () =>
    (await queries(world, '/search/recommendedproduct')).map(({ searchText }) => searchText);
  await page.goto(SMART_CATALOGUE);
  await button(page, 'Search products').click();
  await expect(page.getByText('Type the name of a product')).toBeVisible();
  const search = field(page, 'Search smart catalogue');
  await expect(search).toBeFocused();

  // With the page's clock standing still, the pause that starts a search cannot pass between two
  // letters. The time is read in the page, because its clock is not the test's own. After the
  // clock resumes, five letters make one search.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));
  await search.pressSequentially('sooji');
  await page.clock.resume();
  await button(row(page, 'Fine Sooji'), 'Add').click();
  await button(page, 'Add Product').click();
  await expect(button(row(page, 'Fine Sooji'), '✓ Added')).toBeVisible();
  // The second request is the one made after the product was added. It is not reported as a new
  // search, so one event is expected below.
  await expect.poll(searched).toEqual(['sooji', 'sooji']);
  await expect
    .poll(() => heard(world, 'engagement', 'Product Searched'))
    .toMatchObject([{ properties: { title: 'sooji', source: 'Add Product' } }]);

  // The field holds at most 20 characters: of 21 typed, the last is cut off.
  await search.fill('x'.repeat(21));
  await expect(search).toHaveValue('x'.repeat(20));
  await expect(page.getByText('No Products Found')).toBeVisible();
  await search.clear();
  await expect(row(page, 'Maida')).toBeVisible();
  await expect.poll(() => heard(world, 'engagement', 'Empty search')).toHaveLength(1);
});

test('the search of the library asks again for a failed page when its end comes near again', async ({
  page,
}) => {
  const world = await signIn(page, {});
  // The library comes in pages of 20, so this spoils the second page, once.
  await world.fault({ path: '/homedelivery/v1/libraryproductvariant/?offset=20*', times: 1, status: 500 });
  const offsets = async () => (await queries(world, '/libraryproductvariant/')).map(({ offset }) => offset);
  await page.goto('/products/setup-inventory');
  await button(page, /^Search/).click();
  await field(page, 'Search smart catalogue').fill('a');
  await expect(row(page, 'Sharbati Wheat Atta')).toBeVisible();
  await scrollUntil(page, () => button(page, 'RETRY').isVisible());
  // The scrolling reached the end, yet the failed page was not asked for over and over.
  expect(await offsets()).toEqual(['0', '20']);

  // The list first has to move away from its end, since coming near it again is what starts the
  // new request. The short timeout lets the wheel turn again soon if the top is not reached.
  await expect(async () => {
    await page.mouse.wheel(0, -5000);
    await expect(row(page, 'Sharbati Wheat Atta')).toBeInViewport({ timeout: 200 });
  }).toPass();
  await scrollUntil(page, async () => (await offsets()).length > 2);
  // The page at offset 20 was asked for a second time without a press on RETRY.
  expect(await offsets()).toEqual(['0', '20', '20']);
  await expect(button(page, 'RETRY')).toBeHidden();
});
