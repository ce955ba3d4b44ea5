import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import { openDetails } from './dashboard';

const BULK_ADD = '/homedelivery/v1/bulkadd/product/';
const ACCEPTANCE = '/homedelivery/v1/catalogrecommendation/';

const openList = (page: Page) => openDetails(page, 'Popular Products', 'Add Products to Catalouge');
const row = (page: Page, index: number) => page.getByRole('listitem').nth(index);
const add = (page: Page, index: number) => button(row(page, index), 'Add Product');
const added = (page: Page, index: number) => button(row(page, index), 'Added');

test('a double tap adds once, and a refused acceptance is repeated without another add', async ({ page }) => {
  const { fault, requests } = await signIn(page, { recommendations: { products: 3 } });
  await openList(page);
  await add(page, 0).evaluate((control: HTMLElement) => {
    control.click();
    control.click();
  });
  // The row stays, or the next press at this place would add the product that moved up.
  await expect(added(page, 0)).toBeDisabled();
  await expect(page.getByRole('listitem')).toHaveCount(3);
  const adds = await requests(BULK_ADD);
  const [{ id, mrp }] = (adds[0]?.body?.products ?? []) as [{ id: number; mrp: number }];
  expect(adds).toMatchObject([{ method: 'POST', body: { products: [{ id, mrp, sellingPrice: mrp }] } }]);
  expect(await requests(ACCEPTANCE)).toMatchObject([
    { method: 'PATCH', path: ACCEPTANCE + id, body: { type: 'PRODUCT', status: 'ACCEPTED' } },
  ]);

  await fault({ path: `${ACCEPTANCE}*`, times: 1, status: 500 });
  await add(page, 1).click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await add(page, 1).click();
  await expect(added(page, 1)).toBeVisible();
  expect(await requests(BULK_ADD)).toHaveLength(2);
  expect(await requests(ACCEPTANCE)).toHaveLength(3);
});

test('an add stays busy while another is done, and one whose answer gets lost is done all the same', async ({
  page,
}) => {
  const { fault, requests } = await signIn(page, { recommendations: { products: 3 } });
  await openList(page);
  await fault({ path: BULK_ADD, times: 1, hang: true });
  await add(page, 0).click();
  await expect.poll(() => requests(BULK_ADD)).toHaveLength(1);
  await add(page, 1).click();
  await expect(added(page, 1)).toBeVisible();

  await fault({ path: BULK_ADD, times: 1, breakOff: true });
  await add(page, 2).click();
  await expect(added(page, 2)).toBeVisible();
  await expect(add(page, 0)).toBeDisabled();
});
