import { expect, type Page, test } from '@playwright/test';
import { button } from '../controls';
import { signIn } from '../retailer';

const REMOVAL = '/homedelivery/v1/flashsalemeta/*';

/** The page of all flash sales, as the retailer comes to it from the home. */
async function openFlashSales(page: Page) {
  const retailer = await signIn(page, { orders: [] });
  await page.goto('/');
  const seeAll = button(page, 'SEE ALL');
  const heading = page.getByRole('heading', { name: 'Flash Sale' });
  // The smallest part of the home with both.
  const section = page.locator('div').filter({ has: heading }).filter({ has: seeAll }).last();
  await button(section, 'SEE ALL').click();
  await expect(button(page, 'DELETE').first()).toBeVisible();
  return { ...retailer, section, removals: () => retailer.requests('flashsalemeta') };
}

test('a sale whose removal lost its answer is gone, and is not removed twice', async ({ page }) => {
  const { section, fault, removals } = await openFlashSales(page);
  const sales = await button(page, 'DELETE').count();
  await fault({ path: REMOVAL, method: 'PATCH', breakOff: true, times: 1 });
  await button(page, 'DELETE').first().click();
  await button(page, 'DELETE FLASH SALE').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'DELETE')).toHaveCount(sales - 1);
  expect(await removals()).toHaveLength(1);
  await button(page, /^Back$/).click();
  await expect(section.getByText(`${sales - 1} Offers`)).toBeVisible();
});

test('a sale that cannot be removed stays, and so does the question', async ({ page }) => {
  const { fault, removals } = await openFlashSales(page);
  const sales = await button(page, 'DELETE').count();
  await fault({ path: REMOVAL, method: 'PATCH', status: 500, times: 3 });
  await button(page, 'DELETE').first().click();
  await button(page, 'DELETE FLASH SALE').click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  expect(await removals()).toHaveLength(3);
  await button(page, 'DELETE FLASH SALE').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'DELETE')).toHaveCount(sales - 1);
});

test('a customer gets the price, the end and the shop of a sale', async ({ page }) => {
  await page.addInitScript(() => {
    navigator.canShare = () => true;
    navigator.share = async ({ text, files } = {}) => {
      document.title = `${files?.length} ${text}`;
    };
  });
  const { shops } = await openFlashSales(page);
  await button(page, /^SHARE/)
    .first()
    .click();
  await button(page, 'Others').click();
  await expect(page).toHaveTitle(
    /^1 Hurry Up! .* at price Rs\. \d+ from Shree Ganesh Kirana\. .*Valid Upto \w+/,
  );
  await expect(page).toHaveTitle(
    new RegExp(
      `/${shops[0]?.code}\\?key-store-is-on=true&utm_source=B2B_App&utm_medium=homepage&utm_campaign=flash_sales`,
    ),
  );
});
