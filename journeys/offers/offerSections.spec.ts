/*
 * Tests the sections with offers on the home: sharing a coupon or a value offer, and the way to
 * the full list of combos. `openHome` replaces the browser's share function before the page loads,
 * so that whatever is shared can be read from the page title. It returns a locator for each
 * section, and the tests press the buttons inside.
 */
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

const sharePicture = '**/files/offers/**';

/** Opens the home of a shop with offers. A share sets the page's title to the types of its pictures and its text. */
async function openHome(page: Page) {
  await page.addInitScript(() => {
    navigator.canShare = () => true;
    navigator.share = async ({ text, files = [] } = {}) => {
      // The picture types come first, so a title that starts with "image" proves that a picture
      // was sent along.
      document.title = `${files.map(({ type }) => type)} ${text}`;
    };
  });
  await signIn(page, { orders: [] });
  await page.goto('/');
  const section = (name: string) => page.getByRole('group', { name, exact: true });
  return {
    coupons: section('Kirovo Offers'),
    combos: section('Combo Offers'),
    values: section('Value Offers'),
  };
}

test('a coupon goes out as a poster, with its code in the text', async ({ page }) => {
  const { coupons } = await openHome(page);
  await button(coupons, /^SHARE/)
    .first()
    .click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('Apply NAMASTE50')).toBeVisible();
  await button(sheet, /WhatsApp/i).click();
  await expect(page).toHaveTitle(/^image\/png Apply NAMASTE50 .*utm_campaign=kv_offers/);
  await expect(sheet).toBeHidden();
});

test('an offer whose picture is lost on the way is not sent, and can be shared again', async ({ page }) => {
  const { values } = await openHome(page);
  const whatsApp = button(values, 'Share on WhatsApp').first();
  // Only the picture is lost; the other requests of the page go through.
  await page.route(sharePicture, (route) => route.abort());
  await whatsApp.click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  // The title would have changed if the text had been shared without its picture.
  await expect(page).not.toHaveTitle(/VALUE OFFER/);

  // With the route removed, the same button must work again without a reload.
  await page.unroute(sharePicture);
  await whatsApp.click();
  await expect(page).toHaveTitle(/^image.*EXCLUSIVE VALUE OFFER.*utm_campaign=value_offer/);
});

test('the home shows some of the combos, and leads to all of them', async ({ page }) => {
  const { combos } = await openHome(page);
  await expect(combos.getByText('6 Offers')).toBeVisible();
  await button(combos, 'SEE ALL').click();
  await expect(page).toHaveURL(/\/products\/offers\?offerType=bogo/);
});
