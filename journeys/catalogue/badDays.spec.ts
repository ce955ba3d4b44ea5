import { REQUEST_TIMEOUT_MS } from '../../src/core/api/http';
import { button, holdBack } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

const PATCH = '/search/retailerproductvariant/';
const JOB = '/retailercataloguingjob/';
const flour = { name: 'Village Flour', category: 'atta-flours' };
const rice = { name: 'Village Rice', category: 'rice-poha' };

const row = (page: Page) => page.getByRole('group', { name: flour.name });
const rowSwitch = (page: Page, name: string) => row(page).getByRole('switch', { name });
const toast = (page: Page) => page.getByRole('status').filter({ hasText: 'Error Occurred' });

const CHANGES = {
  'a product that is put back in stock': {
    product: { inStock: false },
    link: '/products/out_of_stock',
    ask: (page: Page) => rowSwitch(page, 'Stock').click(),
    isAsBefore: (page: Page) => expect(rowSwitch(page, 'Stock')).not.toBeChecked(),
    isDone: (page: Page) => expect(rowSwitch(page, 'Stock')).toBeChecked(),
  },
  'a product that is archived from the out-of-stock list': {
    product: { inStock: false },
    link: '/products/out_of_stock',
    async ask(page: Page) {
      await button(row(page), 'Edit').click();
      await button(page, 'ARCHIVE PRODUCT').click();
      await button(page.getByRole('dialog', { name: 'Archive Product?' }), 'ARCHIVE PRODUCT').click();
    },
    isAsBefore: (page: Page) => expect(row(page)).toBeVisible(),
    isDone: (page: Page) => expect(page.getByRole('tab', { name: 'Archive (1)' })).toBeVisible(),
  },
  'a product that is unarchived': {
    product: { inStock: false, isArchived: true },
    link: '/products/atta-rice-dal?archived=true',
    ask: (page: Page) => rowSwitch(page, 'Unarchive').click(),
    isAsBefore: (page: Page) => expect(rowSwitch(page, 'Unarchive')).toBeVisible(),
    isDone: (page: Page) => expect(rowSwitch(page, 'Stock')).toBeChecked(),
  },
};

for (const [change, { product, link, ask, isAsBefore, isDone }] of Object.entries(CHANGES)) {
  test(`${change}: three refusals are told; a silence is tried again, and lost answers are looked up`, async ({
    page,
  }) => {
    const { fault, requests } = await signIn(page, {
      products: [{ ...flour, ...product }, rice],
      orders: [],
    });
    const spoil = (how: object) => fault({ path: `${PATCH}*`, method: 'PATCH', times: 1, ...how });
    const sent = () => requests(PATCH, 'PATCH');
    const lookUps = () => requests('/search/retailerproductvariant?', 'GET');
    await page.clock.install();
    await spoil({ status: 500, times: 3 });
    await page.goto(link);
    await ask(page);
    await expect(toast(page)).toBeVisible();
    await isAsBefore(page);

    await spoil({ hang: true });
    // A press right after the last one would count as a double tap.
    await page.clock.fastForward(1000);
    await ask(page);
    await expect.poll(sent).toHaveLength(4);
    await spoil({ breakOff: true, times: 2 });
    const before = (await lookUps()).length;
    await page.clock.fastForward(REQUEST_TIMEOUT_MS);
    await expect.poll(lookUps).toHaveLength(before + 1);
    await isDone(page);
    await expect(toast(page)).toBeHidden();
  });
}

test('a removal that hangs ends in a message, unless its sub-category is gone by then', async ({ page }) => {
  const { change, fault, requests } = await signIn(page, { products: [flour, rice], orders: [] });
  await page.clock.install();
  await fault({ path: `/*${JOB}`, method: 'POST', hang: true });
  await page.goto('/products/atta-rice-dal');
  await expect(button(page, 'APPLY DISCOUNT').first()).toBeVisible();
  await button(page, 'Remove: Atta & Flours').click();
  await button(page, 'Yes, delete it').click();
  await expect(button(page, 'Not Now')).toBeDisabled();
  await expect.poll(() => requests(JOB, 'POST')).toHaveLength(1);
  await page.clock.fastForward(REQUEST_TIMEOUT_MS);
  await expect(toast(page)).toBeVisible();
  await expect(button(page, 'Remove: Atta & Flours')).toBeVisible();
  expect(await requests(JOB, 'POST')).toHaveLength(1);

  // Wait until the first dialog has faded out.
  await expect(page.locator('[aria-modal=true]')).toHaveCount(0);
  await button(page, 'Remove: Atta & Flours').click();
  await button(page, 'Yes, delete it').click();
  await expect.poll(() => requests(JOB, 'POST')).toHaveLength(2);
  await change({ products: [rice] });
  await page.clock.fastForward(REQUEST_TIMEOUT_MS);
  await expect(button(page, 'Remove: Atta & Flours')).toBeHidden();
  await expect(page.getByRole('group')).toHaveText([/Village Rice/]);
  expect(await toast(page).count()).toBe(0);
});

test('an upload that is refused while another page is in front says what has failed', async ({ page }) => {
  const { fault } = await signIn(page, {});
  await fault({ path: '/*/productexports/', method: 'POST', status: 400 });
  const release = await holdBack(page, '**/productexports/');
  await page.goto('/products/smart-catalog');
  await page.getByRole('tab', { name: 'Bulk Upload' }).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'UPLOAD FILE').click();
  await (await chooser).setFiles('README.md');
  await expect(button(page, 'UPLOADING FILE')).toBeVisible();
  await button(page, 'Account').click();
  await expect(page.getByRole('heading', { name: 'Account Details' })).toBeVisible();
  release();
  await expect(toast(page)).toHaveText('Error Occurred: Bulk Upload');
});

test('loads that fail behind another page are not told there', async ({ page }) => {
  const { fault, requests } = await signIn(page, { products: [flour, rice] });
  await page.goto('/products/atta-rice-dal');
  await expect(button(page, 'APPLY DISCOUNT').first()).toBeVisible();
  await fault({ path: '/*/retailerproductvariant/*', method: 'GET', status: 500 });
  const release = await holdBack(page, '**/v1/retailerproductvariant/**');
  await button(page, 'See all: Atta & Flours').click();
  await button(page, 'Account').click();
  await expect(page.getByRole('heading', { name: 'Account Details' })).toBeVisible();
  release();
  await expect
    .poll(async () => (await requests('/v1/retailerproductvariant/')).filter(({ status }) => status === 500))
    .toHaveLength(3);
  await page.waitForLoadState('networkidle');
  expect(await toast(page).count()).toBe(0);
});
