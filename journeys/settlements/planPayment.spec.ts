import { expect, type Page, test } from '@playwright/test';
import en from '../../src/core/texts/en.json';
import { button } from '../controls';
import { signIn } from '../retailer';

const ORDER = '/homedelivery/v1/razorpay/';
const STATUS = '/homedelivery/v1/orderstatus/';

async function checkOut(page: Page, end: string) {
  await page.goto('/payment');
  await page.getByLabel('Amount (₹)').fill('00');
  await expect(button(page, 'Make Payment')).toBeDisabled();
  await page.getByLabel('Amount (₹)').fill('250');
  await button(page, 'Make Payment').click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /amount=25000&/);
  await button(page.frameLocator('iframe'), end).click();
}

for (const [how, again] of [
  ['RETRY', (page: Page) => button(page, 'RETRY').click()],
  ['a restart', (page: Page) => page.goto('/payment')],
] as const) {
  test(`paid while no check is answered: ${how} finds the payment, and opens no second order`, async ({
    page,
  }) => {
    const world = await signIn(page, {});
    await world.fault({ path: `${STATUS}*`, breakOff: true, times: 5 });
    await checkOut(page, 'Pay');
    await expect(page.getByText(en.PAYMENT_BEING_CONFIRMED)).toBeVisible();
    expect(await world.requests(STATUS)).toHaveLength(4);
    await button(page, 'RETRY').click();
    await expect.poll(() => world.requests(STATUS)).toHaveLength(5);
    await expect(page.getByText(en.PAYMENT_BEING_CONFIRMED)).toBeVisible();
    await again(page);
    await expect(page.getByText('Rs.250')).toBeVisible();
    expect((await world.requests(ORDER)).map(({ body }) => body?.amount)).toEqual([250]);
  });
}

test('a payment that stays pending through four checks has failed, and RETRY opens a new order', async ({
  page,
}) => {
  const world = await signIn(page, { holdsPayments: true });
  await page.clock.install();
  await checkOut(page, 'Pay');
  await expect(async () => {
    await page.clock.fastForward(5000);
    await expect(page.getByText('Payment Failed!')).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [100] });
  expect(await world.requests(STATUS)).toHaveLength(4);
  await button(page, 'RETRY').click();
  await expect.poll(() => world.requests(ORDER)).toHaveLength(2);
});

for (const [end, told] of [
  ['End without an id', 'Payment Failed!'],
  ['Let the payment fail', en.PAYMENT_CANCELLED_NOTE],
  ['Cancel', en.PURPOSE_OF_PAYMENT],
] as const) {
  test(`the checkout's "${end}" leads to "${told}"`, async ({ page }) => {
    const world = await signIn(page, {});
    await world.fault({ path: ORDER, status: 500, times: 3 });
    await checkOut(page, end);
    await expect(page.getByText(told)).toBeVisible();
    expect(await world.requests(STATUS)).toEqual([]);
  });
}
