import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import { makeWorld, type World } from '../world';

const TOKEN_REFRESH_MS = 600_000;

async function enter(page: Page, { phoneNumber, code }: World) {
  await page.getByLabel('Enter mobile number').fill(phoneNumber);
  await button(page, 'NEXT').click();
  await page.getByLabel('OTP', { exact: true }).fill(code);
  await button(page, 'Submit').click();
}

test('a new retailer signs in with a number and its code, once', async ({ page }) => {
  const retailer = await makeWorld(page, { sample: 'new' });
  await page.goto('/');
  const phone = page.getByLabel('Enter mobile number');
  await phone.fill(retailer.phoneNumber.slice(0, 9));
  await phone.press('x');
  await expect(phone).toHaveValue(retailer.phoneNumber.slice(0, 9));
  await expect(button(page, 'NEXT')).toBeDisabled();

  await enter(page, { ...retailer, code: '0000' });
  const code = page.getByLabel('OTP', { exact: true });
  await expect(page.getByRole('alert')).toHaveText('Wrong OTP');
  await expect(code).toHaveValue('');
  await expect(code).toBeFocused();
  await expect(page.getByText(/^Resend OTP in 00:5\d$/)).toBeVisible();
  await code.fill(retailer.code);
  await button(page, 'Submit').click();

  const form = page.getByLabel('Enter the full name of your shop');
  await expect(form).toBeVisible();
  await page.reload();
  await expect(form).toBeVisible();
});

test('a number that the server refuses and a server in trouble are told apart', async ({ page }) => {
  const retailer = await makeWorld(page, { sample: 'new' });
  await page.goto('/');
  await page.getByLabel('Enter mobile number').fill('5000000000');
  await button(page, 'NEXT').click();
  await expect(page.getByRole('alert')).toHaveText('Please enter a valid mobile number');

  await retailer.fault({ path: '/auth/send-otp', status: 500, times: 1 });
  await page.getByLabel('Enter mobile number').fill(retailer.phoneNumber);
  await button(page, 'NEXT').click();
  await expect(page.getByRole('alert')).toHaveText('Oops! Something went wrong');
  await button(page, 'NEXT').click();
  await expect(page.getByLabel('OTP', { exact: true })).toBeFocused();
});

test('the language of the sign-in page stays, in a small window as well', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const { phoneNumber, code } = await makeWorld(page, { sample: 'new' });
  await page.goto('/');
  await button(page, 'Eng').click();
  await page.getByRole('radio', { name: 'मराठी' }).click();
  await page.getByLabel('मोबाइल नंबर टाका').fill(phoneNumber);
  await button(page, 'पुढे').click();
  await page.getByLabel('OTP', { exact: true }).fill(code);
  await button(page, 'सबमिट करा').click();
  await expect(button(page, 'मराठी')).toBeVisible();
  await page.reload();
  await expect(button(page, 'मराठी')).toBeVisible();
});

test('whoever has two shops chooses one, and finds the other one’s orders and coins after a switch', async ({
  page,
}) => {
  const shops = [
    { profile: { displayName: 'Asha Stores' }, coins: 11, orderCounts: { newOrders: 1, inProgress: 0 } },
    { profile: { displayName: 'Asha Sweets' }, coins: 22, orderCounts: { newOrders: 2, inProgress: 0 } },
  ];
  const retailer = await makeWorld(page, { sample: 'two shops', shops });
  await page.goto('/orders');
  await enter(page, retailer);
  await button(page, /Asha Stores/).click();
  const orders = page.getByRole('tab', { name: /Orders/ });
  await expect(orders).toContainText('01');

  await page.goto('/select-shop');
  const submit = button(page, 'Switch Shop');
  await expect(submit).toBeDisabled();
  await page.getByRole('radio', { name: /Asha Sweets/ }).click();
  await retailer.fault({ path: '/homedelivery/v1/store/*', method: 'GET', status: 500, times: 3 });
  await submit.click();
  await expect(page.getByRole('status')).toHaveText('Error Occurred');
  await expect(button(page, 'Get Coins: 11')).toBeVisible();

  await submit.click();
  await expect(orders).toContainText('02');
  // A new retailer gets the tour of the home first.
  await button(page, /^New Order!/).click();
  await button(page, 'Got It!').click();
  await orders.click();
  await expect(button(page, 'Get Coins: 22')).toBeVisible();
});

test('a link waits until a shop is chosen', async ({ page }) => {
  const retailer = await makeWorld(page, { sample: 'two shops' });
  await page.goto('/');
  await enter(page, retailer);
  await expect(page.getByRole('heading', { name: 'Select Shop' })).toBeVisible();
  await page.goto('/change-language');
  await page.getByRole('list').getByRole('button').first().click();
  await expect(page.getByRole('heading', { name: 'Change Language' })).toBeVisible();
});

test('whoever waits for the review sees the decision come, and a session that the server ends is over', async ({
  page,
}) => {
  await page.clock.install();
  const profile = { displayName: 'Asha Stores', kyc: { status: 'PENDING' } };
  const { act, change } = await signIn(page, { sample: 'new', profile });
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Thank you for submitting details' })).toBeVisible();
  await act('/review', { status: 'APPROVED' });
  await page.clock.fastForward(TOKEN_REFRESH_MS);
  await expect(page.getByRole('heading', { name: 'Verification successful!' })).toBeVisible();

  await change({ endSessions: true });
  await page.clock.fastForward(TOKEN_REFRESH_MS);
  await expect(page.getByLabel('Enter mobile number')).toBeVisible();
  await page.reload();
  await expect(page.getByLabel('Enter mobile number')).toBeVisible();
});

test('a delisted shop opens again after four pledges and a code, and works at once', async ({ page }) => {
  const { fault } = await signIn(page, { sample: 'delisted' });
  await page.goto('/change-language');
  await button(page, 'Change').click();
  await expect(page.getByRole('heading', { name: 'Activate Your Shop' })).toBeVisible();

  const pledges = page.getByRole('checkbox');
  for (const index of [0, 1, 2]) await pledges.nth(index).click();
  await page.getByLabel('Enter OTP').fill('1234');
  await button(page, 'Submit').click();
  await expect(page.getByRole('status')).toHaveText('Please accept all the terms of agreement!');
  await pledges.nth(3).click();
  await fault({ path: '/store/store-relisting/*', status: 500, times: 1 });
  await button(page, 'Submit').click();
  await expect(page.getByRole('status')).toHaveText('Error Occurred: Oops! Something went wrong');

  // The code has been used, and only the relisting is repeated.
  await button(page, 'Submit').click();
  await page.getByRole('tab', { name: /Orders/ }).click();
  await button(page, 'Account').click();
  await expect(page).toHaveURL(/\/account/);
});
