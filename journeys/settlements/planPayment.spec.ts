import en from '../../src/core/texts/en.json';
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

const ORDER = '/homedelivery/v1/razorpay/';
const STATUS = '/homedelivery/v1/orderstatus/';
const TIMEOUT_MS = 30_000;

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
    await world.fault({ path: `${STATUS}*`, breakOff: true, times: 8 });
    await checkOut(page, 'Pay');
    await expect(page.getByText(en.PAYMENT_BEING_CONFIRMED)).toBeVisible();
    // `count` doesn't wait: a toast disappears by itself, and `toBeHidden` would pass then.
    expect(await page.getByText(en.ERROR_OCCURRED).count()).toBe(0);
    expect(await world.requests(STATUS)).toHaveLength(4);
    await button(page, 'RETRY').click();
    await expect.poll(() => world.requests(STATUS)).toHaveLength(8);
    await expect(page.getByText(en.PAYMENT_BEING_CONFIRMED)).toBeVisible();
    await again(page);
    await expect(page.getByText('Rs.250')).toBeVisible();
    expect((await world.requests(ORDER)).map(({ body }) => body?.amount)).toEqual([250]);
  });
}

test('an order is tried four times, on every kind of bad day, and then the amount stays for the next press', async ({
  page,
}) => {
  await page.clock.install();
  const world = await signIn(page, {});
  for (const trouble of [{ hang: true }, { status: 500 }, { breakOff: true }, { status: 400 }])
    await world.fault({ path: ORDER, ...trouble, times: 1 });
  await page.goto('/payment');
  await page.getByLabel('Amount (₹)').fill('250');
  await button(page, 'Make Payment').dblclick();
  await expect.poll(() => world.requests(ORDER)).toHaveLength(1);
  await page.clock.fastForward(TIMEOUT_MS);
  await expect(page.getByText(en.ERROR_OCCURRED)).toBeVisible();
  expect(await world.requests(ORDER)).toHaveLength(4);

  // A status check that times out is followed by another.
  await world.fault({ path: `${STATUS}*`, hang: true, times: 1 });
  await button(page, 'Make Payment').click();
  await button(page.frameLocator('iframe'), 'Pay').click();
  await expect.poll(() => world.requests(STATUS)).toHaveLength(1);
  await page.clock.fastForward(TIMEOUT_MS);
  await expect(page.getByText('Rs.250')).toBeVisible();
  const { code, displayName } = world.shops[0] ?? {};
  const payment = { amount: '250', storeId: code, storeName: displayName, purposeOfPayment: 'Kirovo Plan' };
  await expect
    .poll(async () =>
      (await world.events<{ events: object[] }>('engagement')).flatMap(({ events }) => events),
    )
    .toEqual(
      expect.arrayContaining(
        ['Payment Initiated', 'Payment Success'].map((button) =>
          expect.objectContaining({ properties: { button, screen: 'Payment', ...payment } }),
        ),
      ),
    );
});

/** Moves the clock past the pauses between status checks until the words are shown. */
const waitFor = (page: Page, words: string) =>
  expect(async () => {
    await page.clock.fastForward(5000);
    await expect(page.getByText(words)).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [100] });

test('a payment that is only slow is waited for, after a restart too, and never taken again', async ({
  page,
}) => {
  const world = await signIn(page, { holdsPayments: true });
  await page.clock.install();
  await checkOut(page, 'Pay');
  await waitFor(page, en.PAYMENT_BEING_CONFIRMED);
  expect(await world.requests(STATUS)).toHaveLength(4);
  await button(page, 'RETRY').click();
  await expect(page.getByText(en.PROCESSING)).toBeVisible();
  await waitFor(page, en.PAYMENT_BEING_CONFIRMED);
  expect(await world.requests(STATUS)).toHaveLength(8);

  await page.goto('/payment');
  await expect.poll(() => world.requests(STATUS)).toHaveLength(9);
  await world.change({ holdsPayments: false });
  await waitFor(page, 'Rs.250');
  expect(await world.requests(ORDER)).toHaveLength(1);
});

test('a payment that has failed through four checks is checked again before RETRY opens a new order', async ({
  page,
}) => {
  const world = await signIn(page, {});
  await page.clock.install();
  let checks = 0;
  await page.route(`**${STATUS}*`, (route) => {
    checks += 1;
    return route.fulfill({ json: { status: 'FAILED' } });
  });
  await checkOut(page, 'Pay');
  await waitFor(page, 'Payment Failed!');
  expect(checks).toBe(4);
  await button(page, 'RETRY').click();
  await expect(async () => {
    await page.clock.fastForward(5000);
    expect(await world.requests(ORDER)).toHaveLength(2);
  }).toPass({ intervals: [200] });
  expect(checks).toBe(8);
});

for (const [end, told, checks] of [
  ['End without an id', 'Payment Failed!', 0],
  ['Let the payment fail', en.PAYMENT_CANCELLED_NOTE, 1],
  // The retailer may have gone on to pay in another app.
  ['Cancel', /^₹250 may have left your account \(Today/, 0],
] as const) {
  test(`the checkout's "${end}" leads to "${told}"`, async ({ page }) => {
    const world = await signIn(page, {});
    await checkOut(page, end);
    await expect(page.getByText(told)).toBeVisible();
    expect(await world.requests(STATUS)).toHaveLength(checks);
  });
}

test('a payment that may have been made before a restart is told of, and the retailer decides', async ({
  page,
}) => {
  const world = await signIn(page, {});
  await checkOut(page, 'Pay without telling the app');
  await page.goto('/payment');
  const doubt = page.getByText(/^₹250 may have left your account/);
  await expect(doubt).toBeVisible();
  await page.getByLabel('Amount (₹)').fill('300');
  await button(page, 'Make Payment').click();
  await button(page.frameLocator('iframe'), 'Pay').click();
  await expect(page.getByText('Rs.300')).toBeVisible();
  await page.goto('/payment');
  await expect(page.getByLabel('Amount (₹)')).toBeVisible();
  await expect(doubt).toHaveCount(0);
  expect((await world.requests(ORDER)).map(({ body }) => body?.amount)).toEqual([250, 300]);
});
