/*
 * Tests the page of all flash sales: deleting a sale when requests fail or hang, and sharing one
 * with a customer. `openFlashSales` signs in, reaches the page through the home, and returns the
 * signed-in world along with the home's section. A test can thus cause faults and later go back to
 * compare the home.
 */
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import { throughBadDays } from './shop';

const REMOVAL = '/homedelivery/v1/flashsalemeta/*';
/** How many flash sales the sample shop has. */
const SALES = 5;

/** Opens the page of all flash sales from the home. `section` is the home's section of flash sales. */
async function openFlashSales(page: Page) {
  const retailer = await signIn(page, { orders: [] });
  await page.goto('/');
  const seeAll = button(page, 'SEE ALL');
  const heading = page.getByRole('heading', { name: 'Flash Sale' });
  // The innermost element that has both the heading and the button.
  const section = page.locator('div').filter({ has: heading }).filter({ has: seeAll }).last();
  await button(section, 'SEE ALL').click();
  await expect(button(page, 'DELETE').first()).toBeVisible();
  return { ...retailer, section };
}

test('on bad days a sale stays with its question, or is gone from the home too', async ({ page }) => {
  // Installed before the page loads, so that the timers set by the app run on the test's clock.
  await page.clock.install();
  const { section, ...world } = await openFlashSales(page);
  await button(page, 'DELETE').first().click();
  await throughBadDays(page, world, {
    method: 'PATCH',
    path: REMOVAL,
    tries: 3,
    ask: (tap) => button(page, 'DELETE FLASH SALE').click(tap),
    isAsBefore: () => expect(button(page, 'DELETE FLASH SALE')).toBeEnabled(),
    isDone: () => expect(page.getByRole('dialog')).toBeHidden(),
  });
  await expect(button(page, 'DELETE')).toHaveCount(SALES - 1);
  await button(page, /^Back$/).click();
  // A locator searches anew at each use, so `section` still works after the way back. With one of
  // 5 sales deleted it must say "4 Offers".
  await expect(section.getByText(`${SALES - 1} Offers`)).toBeVisible();
});

test('while the deletion of a sale hangs, the others can be deleted', async ({ page }) => {
  const { fault } = await openFlashSales(page);
  const remove = button(page, 'DELETE FLASH SALE');
  // Only the first deletion hangs. The next one uses the same path but gets its answer.
  await fault({ path: REMOVAL, hang: true, times: 1 });
  await button(page, 'DELETE').first().click();
  await remove.click();
  await button(page, 'GO BACK').click();
  // The first sale is still listed while its deletion hangs, so the second button belongs to
  // another sale.
  await button(page, 'DELETE').nth(1).click();
  await remove.click();
  await expect(button(page, 'DELETE')).toHaveCount(SALES - 1);
  // Back to the first sale: its request is still open, so its question must not let the retailer
  // send a second one.
  await button(page, 'DELETE').first().click();
  await expect(remove).toBeDisabled();
});

test('a customer gets the price, the end and the shop of a sale', async ({ page }) => {
  // Stands in for the share sheet of the browser, which a test can't read: the number of files and
  // the text end up in the page title. An init script runs before the page's own code.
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
