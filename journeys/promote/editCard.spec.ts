import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';

test('customers get a card with the words that the shop has just written', async ({ page }) => {
  await signIn(page, {});
  await page.goto('/promote-shop');
  await button(page, 'EDIT').first().click();
  await expect(page.getByRole('heading', { name: 'Edit Post' })).toBeVisible();

  const sheet = page.getByRole('dialog', { name: 'Share Options' });
  const sharedPicture = async () => {
    await button(page, 'Share').click();
    await expect(sheet.getByText(/happy festival.*utm_campaign=custom_cards/s)).toBeVisible();
    const picture = await sheet.locator('img[src^="data:image/png"]').getAttribute('src');
    await button(sheet, 'Close').click();
    await expect(sheet).toBeHidden();
    return picture;
  };
  const asItCame = await sharedPicture();
  expect(await sharedPicture()).toBe(asItCame);

  await page.getByLabel('Header', { exact: true }).fill('Happy Diwali');
  await expect(page.getByText('Happy Diwali')).toBeVisible();
  await expect(page.getByText('12/25')).toBeVisible();
  expect(await sharedPicture()).not.toBe(asItCame);
});

test('a shop sees its page as customers do, also when it only comes at the second try', async ({ page }) => {
  await signIn(page, { profile: { displayName: 'Asha Stores', city: 'New Delhi' } });
  const shopPage = '**/web/india/new%20delhi/**';
  await page.route(shopPage, (route) => route.abort());
  await page.goto('/store-preview');
  await button(page, 'RETRY').waitFor();
  await page.unroute(shopPage);
  await button(page, 'RETRY').click();
  const seen = page.frameLocator('iframe[title="Store Page View"]');
  await expect(seen.getByRole('heading', { name: 'Asha Stores' })).toBeVisible();

  await button(page, 'Share Shop Link').click();
  await expect(page.getByRole('dialog', { name: 'Share Options' })).toBeVisible();
});
