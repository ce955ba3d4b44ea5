import { app, retailer } from '../../testing';

const CHECKOUT = '/outside/payment-gateway/checkout';

async function openOrder(wish = {}) {
  const { ask, code, control } = await retailer(wish);
  const { body } = await ask('POST', '/homedelivery/v1/razorpay/', { amount: 250.5, storeId: String(code) });
  const address = `${CHECKOUT}?order_id=${body.orderId}`;
  const paymentId = body.orderId.replace('order_', 'pay_');

  /** What the last page reports to the app. */
  async function press(outcome: string) {
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    const sent = await app.request(address, { method: 'POST', headers, body: `outcome=${outcome}` });
    const done = await (await app.request(sent.headers.get('location') ?? '')).text();
    return JSON.parse(JSON.parse(/const report = (.*);/.exec(done)?.[1] ?? ''));
  }
  const status = () => ask('GET', `/homedelivery/v1/orderstatus/${paymentId}?storeId=${code}`);
  return { orderId: body.orderId, paymentId, address, press, status, control };
}

test("the page shows the order's amount, and opens with no other", async () => {
  const { address } = await openOrder();
  expect(await (await app.request(`${address}&amount=25050`)).text()).toContain('Pay ₹250.50');
  expect((await app.request(`${address}&amount=250`)).status).toBe(400);
  expect((await app.request(`${CHECKOUT}?order_id=order_0`)).status).toBe(404);
});

test.each([
  ['no id', 'result', false],
  ['rejected', 'rejected', true],
  ['dismissed', 'dismissed', false],
])('the end "%s" is reported as "%s" and pays nothing', async (outcome, end, isNamed) => {
  const { press, paymentId, status } = await openOrder();
  expect(await press(outcome)).toEqual({ end, ...(isNamed && { razorpay_payment_id: paymentId }) });
  expect((await status()).status).toBe(404);
});

test('a payment that is held stays unconfirmed until it is let go', async () => {
  const { orderId, paymentId, press, status, control } = await openOrder({ holdsPayments: true });
  expect(await press('paid')).toEqual({
    end: 'result',
    razorpay_order_id: orderId,
    razorpay_payment_id: paymentId,
  });
  expect((await status()).body.status).toBe('PENDING');
  await control('PATCH', '', { holdsPayments: false });
  expect((await status()).body).toEqual({ status: 'SUCCESS', amount: 25050 });
});
