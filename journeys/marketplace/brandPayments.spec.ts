/*
 * Follows payments from the order's creation through the gateway's page in an iframe to the
 * confirmation, and disturbs each of these steps. What holds throughout is that a payment made is
 * found again and that nothing is ordered twice, which the counts of creation requests show.
 * `PURCHASES` lets a cart and the rest of an order share the same tests; the later tests deal with
 * one situation each. Faults, held answers and `holdsPayments` have to be in place before the
 * click that leads to the confirmation.
 */
import en from '../../src/core/texts/en.json';
import { button, holdBack, pullDown } from '../controls';
import { openLink } from '../links';
import { expect, type Page, type Route, test } from '../play';
import type { World } from '../world';
import {
  count,
  dialog,
  expectCharge,
  gateway,
  LEAST,
  line,
  openBrands,
  openCheckout,
  openOrder,
  openShop,
  payBar,
  press,
  shown,
  TOTAL,
} from './buying';

const CONFIRMATION = '/brand-order/payment/success';
/**
 * Taken from the app's own texts, so a new wording doesn't break the tests.
 */
const BEING_CONFIRMED = en.BRAND_PAYMENT_UNCONFIRMED;

/**
 * What the shared tests need to know of a purchase. `reopen` loads the page anew and returns to
 * the same place, so whatever the app knows of the payment afterwards must have outlived the page.
 */
interface Purchase {
  open: (page: Page) => Promise<World>;
  reopen: (page: Page) => Promise<void>;
  pay: (page: Page) => Promise<void>;
  /** The path of the request that creates the gateway order. */
  creation: string;
  isPaid: (page: Page) => Promise<void>;
}

const PURCHASES: Record<string, Purchase> = {
  'a cart': {
    open: (page) => openCheckout(page),
    async reopen(page) {
      await openBrands(page);
      await press(page, /CHECKOUT$/);
    },
    pay: (page) => payBar(page).click(),
    creation: '/brand-order/create',
    isPaid: (page) => expect(page.getByRole('heading', { name: 'Order Placed' })).toBeVisible(),
  },
  'the rest of an order': {
    open: (page) => openOrder(page, { pending: 300 }),
    async reopen(page) {
      await openBrands(page);
      await press(page, 'YOUR ORDERS');
      await press(page, /Order Id/);
    },
    pay: (page) => press(page, 'PAY NOW'),
    creation: '/brand-order/payment/create',
    async isPaid(page) {
      await expect(shown(page, 'Order Summary')).toBeVisible();
      // The order itself is shown either way; only the missing demand for the pending amount tells
      // that the rest is paid.
      await expect(page.getByText(/Pay pending amount/)).toHaveCount(0);
    },
  },
};

for (const [name, { open, reopen, pay, creation, isPaid }] of Object.entries(PURCHASES)) {
  // Two purchases with two endings make four tests. `as const` keeps each pair a tuple, so that
  // `end` is typed as a function and not as a union with the text.
  for (const [ending, end] of [
    ['hung and was closed', (page: Page) => button(page, 'Close').last().click()],
    ['went with the app', reopen],
  ] as const) {
    test(`${name} is paid once, though the gateway's page ${ending} before it told the app`, async ({
      page,
    }) => {
      const world = await open(page);
      await pay(page);
      // The money is taken, but the gateway sends the app no word of it, so the app has to ask the
      // server.
      await button(gateway(page), 'Pay without telling the app').click();
      await expect(gateway(page).getByRole('heading', { name: 'Paid' })).toBeVisible();
      // The marketplace learns of a payment slightly later than the app.
      await world.fault({ path: CONFIRMATION, status: 400, times: 1 });
      // The first confirmation is refused, so `isPaid` can pass only if the app asks again by
      // itself.
      await end(page);
      await isPaid(page);
      expect(await count(world, creation)).toBe(1);
    });
  }

  test(`${name} that was not paid for can be paid at once, and nobody is told otherwise`, async ({
    page,
  }) => {
    const world = await open(page);
    await pay(page);
    await button(gateway(page), 'Cancel').click();
    await expect(shown(page, 'Error Occurred')).toBeVisible();
    await expect(page.getByText(BEING_CONFIRMED)).toHaveCount(0);
    // A refused confirmation is checked a second time before the app says that nothing was paid.
    expect(await count(world, CONFIRMATION)).toBe(2);

    await pay(page);
    await expect(button(gateway(page), 'Pay')).toBeVisible();
    // With the answer broken off, the app can't know whether the second attempt was paid, and has
    // to say so instead of reporting an error.
    await world.fault({ path: CONFIRMATION, breakOff: true, times: 1 });
    await button(gateway(page), 'Cancel').click();
    await expect(shown(page, BEING_CONFIRMED)).toBeVisible();
    // This press first settles the open payment. It creates no order, which is why the count below
    // stays at two after three presses.
    await pay(page);
    await expect(shown(page, 'This payment has not arrived')).toBeVisible();
    await expect(page.getByText(BEING_CONFIRMED)).toHaveCount(0);
    expect(await count(world, creation)).toBe(2);
  });
}

test('a payment that is confirmed late leaves the retailer where they are by then, and is told on the next visit', async ({
  page,
}) => {
  const world = await openCheckout(page);
  await payBar(page).click();
  const letAnswer = await holdBack(page, `**${CONFIRMATION}*`);
  // Waiting has to begin before the click, since a request that was sent earlier would not be
  // noticed.
  const isAsked = page.waitForRequest(`**${CONFIRMATION}*`);
  await button(gateway(page), 'Pay').click();
  await isAsked;
  await openLink(page, '/orders');
  await expect(page.getByText('Placing Order...')).toHaveCount(0);
  // The cart is loaded again once the confirmation has arrived. Waiting for a count above this one
  // proves that the answer was dealt with, so the checks for a missing 'Order Placed' don't pass
  // merely by being early.
  const loads = await count(world, '/brand-cart', 'GET');
  letAnswer();
  await expect.poll(() => count(world, '/brand-cart', 'GET')).toBeGreaterThan(loads);
  await expect(page).toHaveURL(/orders/);
  await expect(page.getByText('Order Placed')).toHaveCount(0);

  // This loads the page anew, so the news of the order has to be kept beyond it.
  await openBrands(page);
  await button(dialog(page, 'Order Placed'), 'TRACK ORDER').click();
  await expect(shown(page, 'Order Summary')).toBeVisible();
  expect(await count(world, '/brand-order/create')).toBe(1);
});

test('a checkout that was begun and left unpaid leaves its cart free', async ({ page }) => {
  const world = await openCheckout(page);
  await payBar(page).click();
  await expect(button(gateway(page), 'Pay')).toBeVisible();
  // Leaves the gateway's page without paying or cancelling, as if the app had been closed.
  await openBrands(page);
  await press(page, /CHECKOUT$/);
  await button(line(page), 'Remove').click();
  await press(page, 'DELETE');
  await expect(shown(page, 'No Cart Information Found')).toBeVisible();
  expect(await count(world, '/product/update')).toBe(1);
});

test('a cart that changed elsewhere after the way of paying was chosen is shown before it is ordered', async ({
  page,
}) => {
  const world = await openCheckout(page);
  await page.getByRole('radio', { name: /Pay Full/ }).click();
  await expect(page.getByRole('radio', { name: /Pay Full/ })).toBeChecked();
  // Twenty pieces are twice what `TOTAL` stands for. The page still shows the old cart, so the
  // first press may only bring it up to date, and the second orders it for 2 × 2310 = 4620 rupees.
  await world.act('/brand-cart/quantity', { quantity: 20 });
  await payBar(page).click();
  await expect(shown(page, /cart has changed/)).toBeVisible();
  await expect(button(line(page), 'Edit: 20')).toBeVisible();
  expect(await count(world, '/brand-order/create')).toBe(0);
  await payBar(page).click();
  await expectCharge(page, 2 * TOTAL);
});

test('the gateway opens with the amount that is marked, whatever the cart was stored with', async ({
  page,
}) => {
  const world = await openCheckout(page);
  await expect(page.getByRole('radio', { name: /Pay Minimum/ })).toBeChecked();
  // The marked way of paying has to be stored before the order is created. As storing fails once,
  // the first press must end with a message and no order.
  await world.fault({ path: '/*/payment/update', status: 500, times: 1 });
  await payBar(page).click();
  await expect(page.getByRole('alert').filter({ visible: true })).toBeVisible();
  expect(await count(world, '/brand-order/create')).toBe(0);

  await payBar(page).click();
  await expectCharge(page, LEAST);
  await button(gateway(page), 'Cancel').click();

  await page.getByRole('radio', { name: /Pay Full/ }).click();
  await expect(page.getByRole('radio', { name: /Pay Full/ })).toBeChecked();
  await press(page, 'SEE ALL');
  await button(line(page, '₹100 off for new partners'), 'Apply').click();
  // The offer takes 100 from 2310. The option shows ₹2210 without a separator, while the gateway's
  // heading reads ₹2,210.
  await expect(page.getByRole('radio', { name: /Pay Full/ })).toContainText(`₹${TOTAL - 100}`);
  await payBar(page).click();
  await expectCharge(page, TOTAL - 100);
});

test('a cart that was changed elsewhere shows its new amount before anything is ordered', async ({
  page,
}) => {
  const world = await openCheckout(page);
  // The checkout loads the cart and the addresses together, and its pay button is disabled until the cart is loaded.
  await expect.poll(() => count(world, '/retailer/location')).toBe(1);
  await expect(payBar(page)).toBeEnabled();
  await world.act('/brand-cart/quantity', { quantity: 20 });
  await payBar(page).click();
  await expect(shown(page, /cart has changed/)).toBeVisible();
  expect(await count(world, '/brand-order/create')).toBe(0);
  await payBar(page).click();
  // The minimum grows with the cart: 2 × 462 = 924 rupees.
  await expectCharge(page, 2 * LEAST);
});

test('the gateway stays shut when the checkout was left while the order was created', async ({ page }) => {
  await openCheckout(page);
  // The promise resolves with the route as soon as the request comes, and the request then waits
  // until `continue` is called.
  const creation = new Promise<Route>((hold) => void page.route('**/brand-order/create', hold, { times: 1 }));
  await payBar(page).click();
  const held = await creation;
  await page.goBack();
  await expect(page.getByText('Placing Order...')).toHaveCount(0);
  // The response is awaited from before the request goes on, or it could pass unnoticed. Only
  // after it has arrived does the missing iframe mean anything.
  await Promise.all([page.waitForResponse('**/brand-order/create'), held.continue()]);
  await press(page, /CHECKOUT$/);
  await expect(payBar(page)).toBeEnabled();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a payment that could not be confirmed is asked for after a restart, and nothing is paid twice', async ({
  page,
}) => {
  const world = await openCheckout(page);
  // The server doesn't confirm payments until this is turned off, although the gateway has taken
  // the money.
  await world.change({ holdsPayments: true });
  // Both clicks together may create one order, which the count near the end checks.
  await payBar(page).dblclick();
  await button(gateway(page), 'Pay').click();
  await expect(shown(page, BEING_CONFIRMED)).toBeVisible();

  await openBrands(page);
  await press(page, /CHECKOUT$/);
  await expect(shown(page, BEING_CONFIRMED)).toBeVisible();
  // The payment orders the cart as it was.
  await button(line(page), 'Remove').click();
  await press(page, 'DELETE');
  await expect(shown(page, en.CART_MAY_BE_PAID)).toBeVisible();
  expect(await count(world, '/product/update')).toBe(0);
  await expect(button(page, /CHANGE$/)).toBeDisabled();
  // The button stays usable while the cart is locked, because pressing it now asks for the
  // confirmation again instead of ordering.
  await expect(payBar(page)).toBeEnabled();
  await world.change({ holdsPayments: false });
  await world.fault({ path: '/brand-cart', status: 500 });
  await payBar(page).click();
  await button(dialog(page, 'Order Placed'), 'OK').click();
  expect(await count(world, '/brand-order/create')).toBe(1);

  // The bought cart has to disappear even though loading the new cart has failed.
  await press(page, 'SHOP NOW');
  await expect(button(page, /Sahyadri Foods/)).toBeVisible();
  await expect(button(page, /CHECKOUT$/)).toHaveCount(0);
  await press(page, 'YOUR ORDERS');
  await press(page, /Order Id/);
  // The minimum was paid, so 2310 − 462 = 1848 rupees remain.
  await expect(shown(page, `Pay pending amount of ₹${TOTAL - LEAST} within 7 days.`)).toBeVisible();
});

test('what was paid for in one shop is known in the retailer’s other shop, and not paid twice', async ({
  page,
}) => {
  const brandCart = { paymentPreference: 'DIGITAL' };
  const world = await openShop(page, { sample: 'two shops', brandCart }, /CHECKOUT$/);
  await world.change({ holdsPayments: true });
  await payBar(page).click();
  await button(gateway(page), 'Pay').click();
  await expect(shown(page, BEING_CONFIRMED)).toBeVisible();
  // From now on the payment can be confirmed, but the first shop is left before it is asked for
  // again.
  await world.change({ holdsPayments: false });

  await page.goto('/select-shop');
  await page.getByRole('radio', { name: /Sweets/ }).click();
  await press(page, 'Switch Shop');
  await button(page, 'Kirovo Marketplace').click();
  // The other shop has to report the order of the first one, and its own marketplace must then
  // show no cart to pay for.
  await button(dialog(page, 'Order Placed'), 'OK').click();
  await expect(button(page, /CHECKOUT$/)).toHaveCount(0);
  expect(await count(world, '/brand-order/create')).toBe(1);
});

test('an order whose confirmation got lost is told of, although its cart is gone by then', async ({
  page,
}) => {
  await page.clock.install();
  const world = await openCheckout(page);
  // The first confirmation hangs until the app gives up, and the later ones are carried out but
  // lose their answers. So the order is placed and the cart emptied while the app still knows
  // nothing of it.
  await world.fault({ path: CONFIRMATION, times: 1, hang: true });
  await world.fault({ path: CONFIRMATION, breakOff: true });
  await payBar(page).click();
  await button(gateway(page), 'Pay').click();
  // The clock may jump only after the request is out, otherwise its time limit would not have
  // begun.
  await expect.poll(() => count(world, CONFIRMATION)).toBe(1);
  await page.clock.fastForward(30_000);
  await expect(shown(page, BEING_CONFIRMED)).toBeVisible();
  await payBar(page).click();
  await expect(shown(page, BEING_CONFIRMED)).toBeVisible();

  await pullDown(line(page));
  await expect(shown(page, 'No Cart Information Found')).toBeVisible();
  await world.endFaults();
  // Nothing is pressed after the faults end, so the app has to ask again on its own timer.
  await page.clock.fastForward(10_000);
  await button(dialog(page, 'Order Placed'), 'TRACK ORDER').click();
  await expect(shown(page, `Pay pending amount of ₹${TOTAL - LEAST} within 7 days.`)).toBeVisible();
  expect(await count(world, '/brand-order/create')).toBe(1);
});

test('the rest of an order stays due when its payment is dismissed, and is gone once paid', async ({
  page,
}) => {
  await openOrder(page, { pending: 300 });
  const due = page.getByText('Pay pending amount of ₹300 within 7 days.');
  await press(page, 'PAY NOW');
  await button(gateway(page), 'Cancel').click();
  await expect(shown(page, 'Error Occurred')).toBeVisible();
  // A dismissed payment must not change the order, so the full 300 rupees are charged at the next
  // attempt.
  await expect(due).toBeVisible();
  await press(page, 'PAY NOW');
  await expectCharge(page, 300);
  await button(gateway(page), 'Pay').click();
  await expect(due).toHaveCount(0);
  await expect(shown(page, 'Order Summary')).toBeVisible();
});
