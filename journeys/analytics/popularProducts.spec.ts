import { expect, type Page, test } from '@playwright/test';
import { button } from '../controls';
import { signIn } from '../retailer';
import { openDetails } from './dashboard';

const BULK_ADD = '/homedelivery/v1/bulkadd/product/';
const ACCEPTANCE = '/homedelivery/v1/catalogrecommendation/';

const openList = (page: Page) => openDetails(page, 'Popular Products', 'Add Products to Catalouge');
const rows = (page: Page) => page.getByRole('listitem').filter({ has: button(page, 'Add Product') });

async function rowAt(page: Page, index: number) {
  const [name = ''] = (await rows(page).nth(index).innerText()).split('\n');
  return rows(page).filter({ has: page.getByText(name, { exact: true }) });
}

test('a double tap adds once, and a refused acceptance is repeated without another add', async ({ page }) => {
  const { fault, requests } = await signIn(page, { recommendations: { products: 3 } });
  await openList(page);
  const [first, second] = [await rowAt(page, 0), await rowAt(page, 1)];

  await button(first, 'Add Product').evaluate((add: HTMLElement) => {
    add.click();
    add.click();
  });
  await expect(rows(page)).toHaveCount(2);
  await expect(first).toBeHidden();
  const adds = await requests(BULK_ADD);
  const [{ id, mrp }] = (adds[0]?.body?.products ?? []) as [{ id: number; mrp: number }];
  expect(adds).toMatchObject([{ method: 'POST', body: { products: [{ id, mrp, sellingPrice: mrp }] } }]);
  expect(await requests(ACCEPTANCE)).toMatchObject([
    { method: 'PATCH', path: ACCEPTANCE + id, body: { type: 'PRODUCT', status: 'ACCEPTED' } },
  ]);

  await fault({ path: `${ACCEPTANCE}*`, times: 1, status: 500 });
  await button(second, 'Add Product').click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await button(second, 'Add Product').click();
  await expect(rows(page)).toHaveCount(1);
  expect(await requests(BULK_ADD)).toHaveLength(2);
  expect(await requests(ACCEPTANCE)).toHaveLength(3);
});

test('an add stays busy through another’s reload, and one whose answer gets lost is done all the same', async ({
  page,
}) => {
  const { fault, requests } = await signIn(page, { recommendations: { products: 3 } });
  await openList(page);
  const [slow, quick, lost] = [await rowAt(page, 0), await rowAt(page, 1), await rowAt(page, 2)];

  await fault({ path: BULK_ADD, times: 1, hang: true });
  await button(slow, 'Add Product').click();
  await expect.poll(() => requests(BULK_ADD)).toHaveLength(1);
  await button(quick, 'Add Product').click();
  await expect(rows(page)).toHaveCount(2);
  await expect(button(slow, 'Add Product')).toBeDisabled();

  await fault({ path: BULK_ADD, times: 1, breakOff: true });
  await fault({ path: '/homedelivery/v1/topunavailableproduct/*', times: 1, status: 500 });
  await button(lost, 'Add Product').click();
  await button(page, 'RETRY').click();
  await expect(rows(page)).toHaveCount(1);
  await expect(button(slow, 'Add Product')).toBeDisabled();
});
