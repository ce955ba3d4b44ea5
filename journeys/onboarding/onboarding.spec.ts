import mr from '../../src/core/texts/mr.json';
import { button, holdBack } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';
import { choosePhotos, fillIn, numberOf } from './shopForm';

test('a form of which nothing is verified shows what is missing and stays where it is', async ({ page }) => {
  const { requests } = await signIn(page, { sample: 'new' });
  await page.goto('/');
  await fillIn(page);
  // A fading list takes the focus back when it unmounts.
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
  await page.getByLabel('Additional Mobile Number').fill('');
  await button(page, 'Submit All Details').click();

  await expect(page.getByRole('alert')).toHaveText([
    'Please verify your business document first',
    'Phone number is required*',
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
  await choosePhotos(page);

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

test('a shop that is just being entered can’t go back to its form', async ({ page }) => {
  const profile = { displayName: 'Asha Stores', kyc: { status: 'APPROVED' } };
  await signIn(page, { sample: 'new', profile });
  await page.goto('/');
  const edit = button(page, 'Edit Business Details');
  await expect(edit).toBeEnabled();
  const answer = await holdBack(page, /homedelivery\/v1\/store\//);
  await button(page, 'ENTER MY SHOP').click();
  await expect(edit).toBeDisabled();
  answer();
  await expect(page).toHaveURL(/\/my-shop/);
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

test('the whole way can be gone in Marathi on a small phone, its keyboard up', async ({ page }) => {
  await signIn(page, { sample: 'new' });
  await page.setViewportSize({ width: 360, height: 640 - 260 });
  await page.goto('/');
  await button(page, 'Eng').click();
  await page.getByRole('radio', { name: 'मराठी' }).click();
  await fillIn(page, mr, 'UDYAM_AADHAR_CERTIFICATE');
  await button(page, 'तपासा').click();
  await expect(page.getByText('बिझनेस डॉक्युमेंटची तपासणी यशस्वी')).toBeVisible();
  await choosePhotos(page, mr);

  await button(page, 'मतदान कार्ड').click();
  await page.getByLabel(numberOf('VOTER_ID_CARD', mr)).fill('ABC1234567');
  await button(page, 'सबमिट करा').click();
  await button(page, 'सर्व माहिती सबमिट करा').click();
  await button(page, 'माझ्या दुकानात जा').click();
  await expect(page).toHaveURL(/\/my-shop/);
});

test('whatever document a shop has is looked up, and what differs from it is shown', async ({ page }) => {
  await signIn(page, { sample: 'new' });
  await page.goto('/');
  await fillIn(page);
  for (const document of [
    'Udyog Aadhar Certificate',
    'Shop Act/Gumasta License',
    'GST Certificate',
    'FSSAI Certificate',
    'Udyam Aadhar Certificate',
  ]) {
    await button(page, /^Choose a document/).click();
    await page.getByRole('radio', { name: document }).click();
    if (document.startsWith('Shop')) {
      await button(page, 'Select your state').click();
      await page.getByRole('radio', { name: 'Maharashtra' }).click();
    }
    // A fading list takes the focus back when it unmounts, which would stop the form's scroll.
    await expect(page.locator('[aria-modal]')).toHaveCount(0);
    // The demo marketplace finds another shop name for document numbers that end in 9.
    await page.getByLabel(`${document} number`).fill('MH0000009');
    await button(page, 'Verify').click();
    await expect(page.getByText('1.\u00a0The shop name is not the one on the document')).toBeVisible();
    await button(page, 'Fix Issues').click();
    await expect(page.getByLabel('Enter the full name of your shop')).toBeInViewport();
    await expect(page.getByText('Business document added successfully')).toBeVisible();
  }
});

test('an owner whose Aadhaar fails, and whose card bears another name, can ask for a person to look', async ({
  page,
}) => {
  await signIn(page, { sample: 'new' });
  await page.goto('/');
  await fillIn(page);
  await button(page, 'Verify').click();
  await choosePhotos(page);

  await button(page, 'Use Aadhar Card Number').click();
  await button(page.frameLocator('iframe'), 'Let the verification fail').click();
  await expect(page.frameLocator('iframe').getByText('Done.')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Aadhar Card verification failed')).toBeVisible();

  await button(page, 'PAN Card Details').click();
  await page.getByLabel('PAN Card number').fill('ABCDE12349');
  await button(page, 'Submit').click();
  await button(page, 'Submit All Details').click();
  await expect(page.getByText('The owner name is not the one on the document')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Thank you for submitting details' })).toBeVisible();
});

test('a shop whose papers were refused corrects them and applies again', async ({ page }) => {
  const [ownerImage, inside, outside] = ['Asha', 'In', 'Out'].map(
    (name) => `/pictures/shop/c98b3b/${name}.png`,
  );
  const kyc = { status: 'DENIED', ownerImage, shopImages: { inside, outside } };
  await signIn(page, { sample: 'new', profile: { displayName: 'Asha Sweets', kyc } });
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Verification failed!' })).toBeVisible();
  await button(page, 'Edit Business Details').click();
  await expect(page.getByLabel('Enter the full name of your shop')).toHaveValue('Asha Sweets');

  await fillIn(page);
  await button(page, 'Verify').click();
  await expect(page.getByText('Business document verified successfully')).toBeVisible();
  await button(page, 'Voter ID Card').click();
  await page.getByLabel('Voter ID Card number').fill('ABC1234567');
  await button(page, 'Submit').click();
  await button(page, 'Submit All Details').click();
  await expect(page.getByRole('heading', { name: 'Verification successful!' })).toBeVisible();
});
