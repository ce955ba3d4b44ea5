/*
 * Checks what happens when the answer to a request arrives after the retailer has moved on to
 * another shop. `sendAndSwitch` opens the first of two shops, catches one request on its way and
 * returns it once the second shop is open. The tests then decide what becomes of that request. The
 * loop makes one test from each entry of `REQUESTS` and expects no message, no frame and no
 * further order request. The last test lets a payment confirmation through late and expects its
 * news only in the marketplace.
 */
import { button } from '../controls';
import { openLink, switchShop } from '../links';
import { expect, type Page, type Route, test } from '../play';
import { count, dialog, gateway, line, openBrands, openShop, payBar, press, shown } from './buying';

interface Request {
  opens: (string | RegExp)[];
  send: (page: Page) => Promise<void>;
  /**
   * Method and address pick the request together. One that matches the address alone goes through
   * untouched.
   */
  method: string;
  address: string;
  /** Whether the server has done it, but the response gets lost. */
  isLost?: boolean;
}

const ORDER = ['YOUR ORDERS', /Order Id/];

const REQUESTS: Record<string, Request> = {
  'a product taken out of the cart': {
    opens: [/CHECKOUT$/],
    async send(page) {
      await button(line(page), 'Remove').click();
      await press(page, 'DELETE');
    },
    method: 'PATCH',
    address: '**/product/update',
    isLost: true,
  },
  'the order of a cart': {
    opens: [/CHECKOUT$/],
    send: (page) => payBar(page).click(),
    method: 'POST',
    address: '**/brand-order/create',
  },
  'an accepted delivery': {
    opens: ORDER,
    async send(page) {
      await press(page, 'ACCEPT');
      await press(page, 'ACCEPT ORDER');
    },
    method: 'PATCH',
    address: '**/brand-order/*',
    isLost: true,
  },
  'the payment of an order': {
    opens: ORDER,
    send: (page) => press(page, 'PAY NOW'),
    method: 'POST',
    address: '**/payment/create',
  },
};

/** Sends the request from the first of two shops, and holds its response back until the second one is open. */
async function sendAndSwitch(page: Page, { opens, send, method, address }: Omit<Request, 'isLost'>) {
  const wish = {
    sample: 'two shops',
    brandCart: { paymentPreference: 'DIGITAL' },
    brandOrders: [{ status: 'DELIVERED', pending: 300 }],
  };
  const world = await openShop(page, wish, ...opens);
  // Resolves with the route itself, so that the caller can still fetch, fulfil, abort or continue
  // it.
  const held = new Promise<Route>((hold) => {
    let isHeld = false;
    void page.route(address, (route) => {
      // Holds the first match only. The promise can resolve just once, so a second route held here
      // would reach nobody and hang.
      if (isHeld || route.request().method() !== method) return route.continue();
      isHeld = true;
      hold(route);
    });
  });
  await send(page);
  const request = await held;
  await switchShop(page);
  return { world, request };
}

for (const [name, { isLost, ...sent }] of Object.entries(REQUESTS)) {
  test(`${name}: a late answer says and opens nothing in another shop`, async ({ page }) => {
    const { world, request } = await sendAndSwitch(page, sent);
    // This carries out the request on the server while the page still waits. The server has
    // therefore done the work in both cases, and `abort` below makes the page alone see a failure.
    const response = await request.fetch();
    expect(response.ok()).toBe(true);
    // Counted after the server has answered but before the page hears of it, so that any increase
    // is the app's reaction.
    const before = await count(world, '/brand-order');
    if (isLost) await request.abort();
    else await request.fulfill({ response });
    // Loading another page gives the app time to react to the response.
    await openLink(page, '/settlements');
    await expect(page.getByRole('tab', { name: 'Settled' })).toBeVisible();
    await expect(page.getByRole('status')).toHaveCount(0);
    await expect(page.locator('iframe')).toHaveCount(0);
    expect(await count(world, '/brand-order')).toBe(before);
  });
}

test('a payment that is confirmed in another shop is told in the marketplace there, and not paid again', async ({
  page,
}) => {
  const { world, request } = await sendAndSwitch(page, {
    opens: [/CHECKOUT$/],
    async send(page) {
      await payBar(page).click();
      await button(gateway(page), 'Pay').click();
    },
    method: 'GET',
    address: '**/payment/success*',
  });
  // Unlike in the tests above, the request reaches the server only now, with the second shop
  // already open.
  await request.continue();
  await openLink(page, '/settlements');
  await expect(page.getByRole('tab', { name: 'Settled' })).toBeVisible();
  // The settlements page keeps quiet about the order. The news waits for the marketplace.
  await expect(page.getByText('Order Placed')).toHaveCount(0);

  await openBrands(page);
  await button(dialog(page, 'Order Placed'), 'TRACK ORDER').click();
  await expect(shown(page, 'Order Summary')).toBeVisible();
  expect(await count(world, '/brand-order/create')).toBe(1);
});
