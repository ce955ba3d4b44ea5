/*
 * Plays a retailer whose screen has fallen behind the server. Each test opens a page, changes the
 * cart, an address or an order behind its back, and then acts on what the page still shows. The
 * page is expected to show one message about the refusal or failure and then the new state. The
 * changes come from the test world itself or from `otherPhone`, which borrows the headers of a
 * request that the page has already sent.
 */
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import type { World } from '../world';
import { dialog, line, openCheckout, openOrder, openShop, payBar, press, shown } from './buying';

/** Returns a function that sends requests as the same retailer on another phone. */
async function otherPhone(page: Page, world: World) {
  // The page must have asked for the cart before this runs, because the headers are copied from
  // the first such request. Without one the default gives empty headers.
  const [{ headers } = { headers: {} }] = await world.requests('/brand-cart');
  // These two describe the recorded request. A copied length would contradict a new body of
  // another size.
  const { host: _, 'content-length': __, ...own } = headers as Record<string, string>;
  return async (method: string, path: string, data?: object) => {
    const answer = await page.request.fetch(path, { method, headers: own, data });
    // A setup step that fails stops the test here, not at some later expectation about the page.
    expect(answer.ok()).toBe(true);
    return (await answer.json()).data;
  };
}

test('a cart that another phone has bought is refused once, and then the new one shows', async ({ page }) => {
  const world = await openCheckout(page);
  await expect(payBar(page)).toBeEnabled();
  // The page loads the cart once more when it opens.
  await page.waitForLoadState('networkidle');
  // Any earlier, that second load could bring the changed cart, and the click below would meet no
  // refusal.
  await world.change({ brandCart: { lines: 0 } });
  await payBar(page).click();
  await expect(shown(page, 'This is not your cart')).toBeVisible();
  await press(page, 'SHOP NOW');
  await press(page, /Sahyadri Foods/);
  await button(line(page), 'BUY NOW').click();
  await page.getByRole('dialog').getByLabel('Enter Qty').fill('12');
  await press(page, 'SAVE');
  await expect(button(line(page), 'Edit: 12')).toBeVisible();
});

test('an address that another phone has deleted leaves the list, whatever was meant to be done with it', async ({
  page,
}) => {
  const world = await openShop(page, { brandCart: { otherAddress: 'Ganga Bhavan' } }, /CHECKOUT$/, /CHANGE$/);
  const ask = await otherPhone(page, world);
  const locations = await ask('GET', '/retailer/location');
  const ganga = page.getByRole('radio', { name: /Ganga Bhavan/ });
  await expect(ganga).toBeVisible();
  // Relies on Ganga Bhavan being the last address in the list.
  await ask('DELETE', `/retailer/location/${locations.at(-1).id}`);
  await ganga.click();
  await expect(shown(page, 'There is no such address')).toBeVisible();
  await expect(ganga).toHaveCount(0);
  await expect(dialog(page, 'Select Location').getByRole('radio')).toHaveCount(1);
});

test('what another phone has accepted and paid is known after one try, and the list knows it too', async ({
  page,
}) => {
  const world = await openOrder(page, { status: 'DELIVERED', pending: 300 });
  const ask = await otherPhone(page, world);
  await expect(button(page, 'REJECT')).toBeVisible();
  const [{ orderId }] = await ask('GET', '/brand-order/orders');
  await ask('PATCH', `/brand-order/${orderId}`, { orderStatus: 'ACCEPTED' });
  await press(page, 'REJECT');
  await page.getByRole('radio', { name: 'Came too late' }).click();
  await press(page, 'REJECT ORDER');
  await expect(shown(page, 'Error Occurred')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(button(page, 'REJECT')).toHaveCount(0);

  // Paying takes three steps tied together by `paymentDetails.id`: create the payment, pay at the
  // gateway, report the success. The page takes no part, so it still offers PAY NOW.
  const { paymentDetails } = await ask('POST', '/brand-order/payment/create', { order_id: orderId });
  await page.request.post(`/outside/payment-gateway/checkout?order_id=${paymentDetails.id}`, {
    form: { outcome: 'paid' },
  });
  await ask('GET', `/brand-order/payment/success?razorpayOrderId=${paymentDetails.id}`);
  await press(page, 'PAY NOW');
  await expect(page.getByText(/Pay pending amount/)).toHaveCount(0);

  await press(page, 'Back');
  await expect(button(page, /Order Id/)).toContainText('RECEIVED');
});
