import { readFile } from 'node:fs/promises';
import { REQUEST_TIMEOUT_MS, UPLOAD_TIMEOUT_MS } from '../../src/core/api/http';
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

const ADD_ALL = '/homedelivery/v1/groupproductbulkadd/';
const EXPORTS = '/homedelivery/v1/productexports/';
const notLive = {
  profile: { onHomeDelivery: false, setupStages: { productAdd: false } },
  products: [],
  holdJobs: true,
};

async function sendSheet(page: Page, path: string) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'UPLOAD FILE').click();
  const buffer = await readFile(path);
  await (await chooser).setFiles({ name: 'my products.csv', mimeType: 'text/csv', buffer });
}

test('the sample sheet is downloaded and sent back, after a refusal, a silence and a lost answer', async ({
  page,
}) => {
  const { fault, requests, shops } = await signIn(page, {});
  await page.clock.install();
  await page.goto('/products/smart-catalog?selectedCategory=BULK_UPLOAD');
  const downloading = page.waitForEvent('download');
  await button(page, 'Download Sample File').click();
  const download = await downloading;
  expect(download.suggestedFilename()).toMatch(/^file_\d+\.csv$/);
  await expect(page.getByText('File Downloaded Successfully.')).toBeVisible();
  const sheet = await download.path();

  for (const [index, badDay] of [
    { status: 400 },
    { status: 502 },
    { hang: true },
    { breakOff: true },
  ].entries()) {
    await fault({ path: EXPORTS, times: 1, ...badDay });
    await sendSheet(page, sheet);
    await expect.poll(() => requests(EXPORTS)).toHaveLength(index + 1);
    if (badDay.hang) {
      await expect(button(page, 'UPLOADING FILE')).toBeDisabled();
      await page.clock.fastForward(UPLOAD_TIMEOUT_MS);
    }
    await expect(
      button(page, badDay.status === 400 ? 'UPLOAD FAILED' : 'UPLOAD NOT CONFIRMED'),
    ).toBeDisabled();
    await page.clock.fastForward(15_000);
  }

  const nudges = (await requests('/store-catalogue-nudge/')).length;
  const sending = page.waitForRequest(`**${EXPORTS}`);
  await sendSheet(page, sheet);
  await expect(button(page, 'FILE UPLOADED')).toBeDisabled();
  const data = (await readFile(sheet)).toString('base64');
  const fields = (await sending).postData()?.matchAll(/name="(\w+)"\r\n\r\n(.*)\r\n/g) ?? [];
  expect([...fields].map(([, name, value]) => [name, value])).toEqual([
    ['file', JSON.stringify({ data, type: 'text/csv', fileName: 'my products.csv' })],
    ['storeId', String(shops[0]?.code)],
    ['status', 'PENDING'],
    ['type', 'text/csv'],
  ]);
  await expect.poll(() => requests('/store-catalogue-nudge/')).toHaveLength(nudges + 1);
  await page.clock.fastForward(5000);
  await expect(button(page, 'UPLOAD FILE')).toBeEnabled();
});

test('adding all popular products goes on in its shop, and the other shop has its own button', async ({
  page,
}) => {
  const world = await signIn(page, { sample: 'two shops', shops: [notLive, notLive] });
  const addAll = button(page, 'ADD ALL PRODUCTS');
  async function comeBack() {
    await button(page, 'CUSTOM PRODUCT').click();
    await expect(page.getByLabel('Product Name')).toBeVisible();
    await button(page, 'Back').click();
  }
  async function openIn(shop: number) {
    await page.evaluate((code) => localStorage.setItem('code', `${code}`), world.shops[shop]?.code);
    await page.evaluate(() => localStorage.removeItem('profile'));
    await page.goto('/products/setup-inventory');
  }

  await world.fault({ path: ADD_ALL, times: 1, status: 400 });
  await page.goto('/products/setup-inventory');
  await addAll.click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await addAll.click();
  await expect(page.getByText('Adding products...')).toBeVisible();
  await expect
    .poll(() => world.requests('/v1/store/', 'PATCH'))
    .toMatchObject([{ body: { setupStages: { productAdd: true } } }]);
  expect((await world.requests(ADD_ALL))[1]?.body).toEqual({
    excludedProductsIds: [],
    bulkAddType: 'ADD_PRODUCT',
    storeCode: world.shops[0]?.code,
    groupName: 'popular-grocery',
  });

  await openIn(1);
  await expect(page.getByText(/fast-moving SWEETS/)).toBeVisible();
  await expect(addAll).toBeVisible();
  expect(await world.requests('/bulkuploadrequest/')).toEqual([]);

  await openIn(0);
  await expect(page.getByText('Adding products...')).toBeVisible();
  await world.act('/catalogue/jobs', { status: 'FAILED' });
  await comeBack();
  await addAll.click();
  await expect.poll(async () => (await world.requests(ADD_ALL))[2]?.status).toBe(200);
  await world.act('/catalogue/jobs');
  await comeBack();
  await button(page, 'PRODUCTS ADDED').click();
  await expect(page.getByRole('heading', { name: 'Popular Products', exact: true })).toBeVisible();
});

test('adding all comes back after a silence, and runs once though its answer got lost', async ({ page }) => {
  const { fault, requests, read } = await signIn(page, notLive);
  const addAll = button(page, 'ADD ALL PRODUCTS');
  await page.clock.install();
  await page.goto('/products/setup-inventory');
  for (const [index, badDay] of [{ hang: true }, { breakOff: true }].entries()) {
    await fault({ path: ADD_ALL, times: 1, ...badDay });
    await addAll.click();
    await expect.poll(() => requests(ADD_ALL)).toHaveLength(index + 1);
    if (badDay.hang) await page.clock.fastForward(REQUEST_TIMEOUT_MS);
    await expect(addAll).toBeVisible();
    await expect(page.getByRole('status')).toHaveText(
      'It is not known whether the products are being added.',
    );
  }
  await addAll.click();
  await expect.poll(async () => (await requests(ADD_ALL))[2]?.status).toBeDefined();
  expect(await read('/catalogue')).toMatchObject([{ runningJobs: [{ kind: 'add all' }] }]);
});

test('the tab counts what has run out at each visit, leads to it, and keeps a closed nudge closed', async ({
  page,
}) => {
  const { requests } = await signIn(page, { outOfStockProducts: 7, orders: [] });
  const nudge = page.getByText('7 products are out of stock');
  await page.goto('/orders');
  await page.getByRole('tab', { name: 'Products' }).click();
  await expect(nudge).toBeVisible();
  await button(page, 'Review Products Now').click();
  await expect(page).toHaveURL(/products\/out_of_stock/);
  await button(page, 'Back').click();

  await button(nudge.locator('..'), 'Close').click();
  await page.getByRole('tab', { name: /^Orders/ }).click();
  await page.getByRole('tab', { name: 'Products' }).click();
  await expect(button(page, 'Add Products')).toBeVisible();
  await expect(nudge).toBeHidden();
  expect((await requests('/store-product-oos/')).filter(({ path }) => !path.includes('page='))).toHaveLength(
    2,
  );
});

test('the set-up page and the upload panel lead to the library, the guide and the support team', async ({
  page,
}) => {
  const { events, shops } = await signIn(page, { orders: [] });
  await page.goto('/products/setup-inventory');
  await button(page, /^Search from/).click();
  await expect(page.getByRole('heading', { name: 'Smart Catalogue', exact: true })).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'CONTACT US').click();
  await button(page.getByRole('dialog'), /Close|Back/).click();

  await button(page, 'START SELECTING').click();
  await page.getByRole('tab', { name: 'Bulk Upload' }).click();
  await button(page, /: Upload Your Catalogue$/).click();
  await expect(page.getByRole('heading', { name: 'Upload Your Catalogue', level: 1 })).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'EMAIL').click();
  await button(page, 'CALL').click();

  const told = async () => JSON.stringify(await events('engagement'));
  await expect
    .poll(told)
    .toMatch(
      /Library Product Search.*Launch Freshchat.*Selected Bulk Upload.*Send Mail.*Call Us.*"phoneNumber":/,
    );
  expect(await told()).toMatch(
    new RegExp(
      `"button":"Send Mail","screen":"BULK_UPLOAD","storeCategory":\\d+,"storeId":"?${shops[0]?.code}`,
    ),
  );
});
