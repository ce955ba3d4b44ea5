import type { StoreProduct } from '../../src/core/api/types/catalogue';
import { button, holdBack } from '../controls';
import { openLink } from '../links';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import type { World } from '../world';

const PATCH = '**/search/retailerproductvariant/*';
const CATEGORY = '/products/atta-rice-dal';
const flour = { name: 'Village Flour', category: 'atta-flours' };
const millet = { name: 'Village Millet', category: 'atta-flours' };

const row = (page: Page, name: string | RegExp) =>
  page.getByRole('group', { name, exact: true }).filter({ visible: true });
const stock = (page: Page, name: string) => row(page, name).getByRole('switch', { name: 'Stock' });
const price = (page: Page) => page.getByRole('dialog').getByLabel(/Selling Price/);

async function held({ read }: World, name: string) {
  const [shop] = await read<{ products: StoreProduct[] }[]>('/catalogue');
  return shop?.products.find(({ displayName }) => displayName === name);
}

async function archive(page: Page, name: string | RegExp) {
  await button(row(page, name), 'Edit').click();
  await button(page, 'ARCHIVE PRODUCT').click();
  await button(page.getByRole('dialog', { name: 'Archive Product?' }), 'ARCHIVE PRODUCT').click();
}

test('a price that is changed on another page leaves a product off that is just being switched off', async ({
  page,
}) => {
  const world = await signIn(page, { products: [flour, millet] });
  await page.goto(CATEGORY);
  await button(page, 'See all: Atta & Flours').click();
  const release = await holdBack(page, PATCH);
  await stock(page, flour.name).click();
  await button(page, 'Search all added products').click();
  await page.getByRole('textbox').fill('Flour');
  await expect(stock(page, flour.name)).not.toBeChecked();
  await button(row(page, flour.name), 'Edit').click();
  await price(page).fill('80');
  await button(page, 'Update Product').click();
  release();
  await expect(row(page, flour.name)).toContainText('₹80');
  expect(await held(world, flour.name)).toMatchObject({ sellingPrice: 80, inStock: false });
  await button(page, 'Back').click();
  await expect(stock(page, flour.name)).not.toBeChecked();
  await expect(row(page, flour.name)).toContainText('₹80');
});

test('a double tap on the stock switch switches once, and a later press switches back while the answer is out', async ({
  page,
}) => {
  const world = await signIn(page, { products: [flour] });
  const sent = () => world.requests('/search/retailerproductvariant/', 'PATCH');
  await page.clock.install();
  await page.goto(CATEGORY);
  await stock(page, flour.name).dblclick();
  await expect(stock(page, flour.name)).not.toBeChecked();
  await expect.poll(sent).toMatchObject([{ status: 200, body: { products: [{ inStock: false }] } }]);

  const release = await holdBack(page, PATCH);
  await page.clock.fastForward(1000);
  await stock(page, flour.name).click();
  await expect(stock(page, flour.name)).toBeChecked();
  await page.clock.fastForward(1000);
  await stock(page, flour.name).click();
  await expect(stock(page, flour.name)).not.toBeChecked();
  release();
  await expect.poll(sent).toHaveLength(3);
  await expect.poll(async () => (await held(world, flour.name))?.inStock).toBe(false);
});

test('a page that was loaded before the stock was switched learns of it', async ({ page }) => {
  const world = await signIn(page, { products: [flour, millet] });
  await page.goto(CATEGORY);
  await button(page, 'See all: Atta & Flours').click();
  const release = await holdBack(page, PATCH);
  await stock(page, flour.name).click();
  await button(page, 'Search all added products').click();
  await page.getByRole('textbox').fill('Flour');
  await expect(row(page, flour.name)).toBeVisible();
  release();
  await expect.poll(async () => (await held(world, flour.name))?.inStock).toBe(false);
  await button(row(page, flour.name), 'Edit').click();
  await price(page).fill('80');
  await button(page, 'Update Product').click();
  await expect(row(page, flour.name)).toContainText('₹80');
  expect(await held(world, flour.name)).toMatchObject({ sellingPrice: 80, inStock: false });
});

for (const [what, address] of [
  ['the answer', PATCH],
  ['the list after it', '**/retailerproductvariant/?*offset=0*'],
] as const) {
  test(`archiving a product leaves the sheet of the next one open, with its price, when ${what} is slow`, async ({
    page,
  }) => {
    await signIn(page, { products: [flour], manyProducts: 45, archivedProducts: 0 });
    await page.goto(CATEGORY);
    await button(page, 'See all: Atta & Flours').click();
    await page.getByRole('group').first().hover();
    await expect(async () => {
      await page.mouse.wheel(0, 3000);
      await expect(row(page, /No. 45$/)).toBeInViewport({ timeout: 200 });
    }).toPass();
    const release = await holdBack(page, address);
    const answered = page.waitForResponse(address);
    await archive(page, /No. 44$/);
    if (address !== PATCH) await expect(page.getByLabel('Unarchive')).toBeAttached();
    await button(row(page, /No. 45$/), 'Edit').click();
    await price(page).fill('81');
    release();
    await answered;
    await expect(page.getByLabel('Unarchive')).toBeAttached();
    await expect(price(page)).toHaveValue('81');
    await page.keyboard.press('Escape');
    await expect(page.getByLabel('Unarchive')).not.toBeAttached();
  });
}

test('what was archived under "See all" stays away, though an older list arrives after the new one', async ({
  page,
}) => {
  const { requests } = await signIn(page, { products: [flour, millet] });
  const loads = async () => (await requests('/retailerproductoverview/')).length;
  await page.goto(CATEGORY);
  await expect(row(page, flour.name)).toBeVisible();
  const older: (() => Promise<void>)[] = [];
  await page.route('**/retailerproductoverview/*', async (route) => {
    const response = await route.fetch();
    if (older.length === 0) older.push(() => route.fulfill({ response }));
    else await route.fulfill({ response });
  });
  await button(page, 'Search products').click();
  await button(page, 'Back').click();
  await expect.poll(() => older.length).toBe(1);
  await button(page, 'See all: Atta & Flours').click();
  await archive(page, flour.name);
  await expect(row(page, flour.name)).toBeHidden();
  await button(page, 'Back').click();
  await expect(row(page, millet.name)).toBeVisible();
  await expect(row(page, flour.name)).toBeHidden();
  const before = await loads();
  await older[0]?.();
  await expect.poll(loads).toBe(before + 1);
  await expect(row(page, flour.name)).toBeHidden();
});

test('a product that the search brings back from the archive is in the list below, too', async ({ page }) => {
  await signIn(page, { products: [flour, { ...millet, isArchived: true }] });
  await page.goto(CATEGORY);
  await button(page, 'See all: Atta & Flours').click();
  await expect(row(page, flour.name)).toBeVisible();
  await button(page, 'Search all added products').click();
  await page.getByRole('textbox').fill('Millet');
  await row(page, millet.name).getByRole('switch', { name: 'Unarchive' }).click();
  await expect(stock(page, millet.name)).toBeChecked();
  await button(page, 'Back').click();
  await expect(stock(page, millet.name)).toBeChecked();
  await expect(row(page, flour.name)).toBeVisible();
});

test('a list that a link opens loads, though a sheet is open on the page below', async ({ page }) => {
  await signIn(page, { products: [flour, { ...millet, inStock: false }] });
  await page.goto('/products/smart-catalog');
  await button(page, 'Add').first().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await openLink(page, '/products/out_of_stock');
  await expect(row(page, millet.name)).toBeVisible();
});

test('typed prices of a library product are there after scrolling', async ({ page }) => {
  await signIn(page, { products: [] });
  await page.goto('/products/smart-catalog');
  await button(page, 'See all: Atta & Flours').click();
  const first = row(page, 'Sharbati Wheat Atta');
  await button(first, 'Add').click();
  await page.getByRole('dialog').getByRole('textbox').first().fill('77');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.mouse.move(100, 400);
  await page.mouse.wheel(0, 5000);
  await expect(first).toBeHidden();
  await page.mouse.wheel(0, -9000);
  await button(first, 'Add').click();
  await expect(page.getByRole('dialog').getByRole('textbox').first()).toHaveValue('77');
});

test('a product that an order reports as missing stays off in a list that was opened before the answer', async ({
  page,
}) => {
  const order = { orderId: 7, retailer_products: [{ name: 'Moong Dal' }, { name: 'Chana Dal' }] };
  const world = await signIn(page, { products: ['Moong Dal', 'Chana Dal'], orders: [order] });
  await page.goto('/orders/7');
  await button(page, 'Reject').click();
  await button(page, 'CANCEL ORDER').click();
  await page.getByRole('radio', { name: 'Products are out of stock' }).click();
  await button(page, 'Reject Order').click();
  await page.getByRole('checkbox', { name: /Moong Dal/ }).click();
  const release = await holdBack(page, '**/store/store-product-oos/*');
  await button(page, 'SUBMIT').click();
  await button(page, 'Back to Orders').click();

  await openLink(page, CATEGORY);
  await button(page, /^See all/).click();
  await expect(stock(page, 'Chana Dal')).toBeChecked();
  await expect(stock(page, 'Moong Dal')).not.toBeChecked();
  const answer = page.waitForResponse('**/store/store-product-oos/*');
  release();
  await (await answer).finished();
  expect(await held(world, 'Moong Dal')).toMatchObject({ inStock: false });
  await expect(stock(page, 'Moong Dal')).not.toBeChecked();
});
