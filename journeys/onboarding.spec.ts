import { expect, type Page, test } from '@playwright/test';
import { signIn } from './retailer';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Everything that can be typed or chosen. */
async function fillIn(page: Page) {
  await page.getByLabel('Enter the full name of your shop').fill('Asha Stores');
  await page.getByLabel('Enter your name as per a valid legal document').fill('Asha Rao');
  await button(page, 'Select your shop’s category').click();
  await button(page, 'KIRANA & GROCERY').click();
  await page.getByLabel('Enter the pincode of your shop').fill('411038');
  await button(page, 'Choose a document').click();
  await page.getByRole('radio', { name: 'GST Certificate' }).click();
  await page.getByLabel('GST Certificate number').fill('27ABCDE1234F1Z5');
  await page.getByLabel('Additional Mobile Number').fill('9812345678');
  await page.getByLabel('Free Delivery Radius (Km)').fill('2.5');
}

async function choosePhoto(page: Page, name: string) {
  await button(page, name).click();
  const fromGallery = button(page, 'Choose from Gallery');
  const chooser = page.waitForEvent('filechooser');
  await fromGallery.click();
  await (await chooser).setFiles('src/assets/onboarding/b2b_app_banner.jpg');
  await expect(fromGallery).toHaveCount(0);
  await expect(button(page, name).locator('img')).toBeVisible();
}

test('a form of which nothing is verified shows what is missing and stays where it is', async ({ page }) => {
  const { requests } = await signIn(page, { sample: 'new' });
  await page.goto('/');
  await fillIn(page);
  await button(page, 'Submit All Details').click();

  await expect(page.getByRole('alert')).toHaveText([
    'Please verify your business document first',
    'Photo of owner is required*',
    'Photo of shop is required*',
    'Photo of shop is required*',
    'Please verify your KYC details first',
  ]);
  await expect(page.getByText('Please verify your business document first')).toBeInViewport();
  const sent = await requests();
  expect(
    sent.filter(({ path, body }) => path.includes('kycverification') || 'status' in Object(body?.kyc)),
  ).toEqual([]);
});

test('a verified shop with its photos is approved and opens; nothing lies behind it', async ({ page }) => {
  await signIn(page, { sample: 'new' });
  await page.goto('/demo/');
  await page.goto('/');
  await fillIn(page);
  await button(page, 'Verify').click();
  await expect(page.getByText('Business document verified successfully')).toBeVisible();
  for (const name of ['Upload Your Photo', 'Inside the shop', 'Outside the shop'])
    await choosePhoto(page, name);

  await button(page, 'Driving License').click();
  await page.getByLabel('Driving License number').fill('MH1420110012345');
  await page.getByLabel('Date of Birth').fill('1990-05-14');
  await button(page, 'Submit').click();
  await expect(page.getByText('Driving License added successfully')).toBeVisible();

  await button(page, 'Submit All Details').click();
  await expect(page.getByRole('heading', { name: 'Verification successful!' })).toBeVisible();
  await button(page, 'ENTER MY SHOP').click();
  await expect(page).toHaveURL(/\/my-shop/);
  await page.goBack();
  await expect(page).toHaveURL(/\/demo\/$/);
});

test('the form of the second shop is about the second shop', async ({ page }) => {
  const kyc = { status: '' };
  const shops = [
    { profile: { displayName: 'Asha Stores', kyc } },
    { profile: { displayName: 'Asha Sweets', kyc } },
  ];
  await signIn(page, { sample: 'two shops', shops }, 1);
  await page.goto('/');
  await expect(page.getByLabel('Enter the full name of your shop')).toHaveValue('Asha Sweets');
});
