/*
 * Follows one retailer through the routes from an empty cart to an accepted order. Most stages
 * first check the refusal and then take the step that lifts it, so each part depends on the state
 * left by the parts before.
 */
import { app, retailer } from '../../testing';

test('a shop buys from one brand at a time, pays in parts, and decides about what arrives', async () => {
  const { ask, control } = await retailer();
  const { data: cart } = (await ask('GET', '/brand-cart')).body;
  // Names the first cart's id throughout, which matters after the order is placed.
  const add = (productId: number, quantity: number) =>
    ask('POST', `/brand-cart/${cart.cartId}/product/add`, { productId, quantity });
  const productOf = async (brand: number) =>
    (await ask('GET', `/brand/product/?brand_id=${brand}`)).body.data[0];
  const [first, other] = [await productOf(1), await productOf(2)];

  // The text "null" in the path matches no cart id.
  expect((await ask('POST', '/brand-cart/null/product/add', {})).status).toBe(404);
  // One is below the minimum order quantity of 6.
  expect((await add(first.id, 1)).status).toBe(400);
  const filled = (await add(first.id, 10)).body.data;
  expect(filled.billBeforeDiscount).toBe(first.wholeSalePrice * 10);
  expect(await add(other.id, 10)).toMatchObject({ status: 400, body: { errors: [{ error_code: 2001 }] } });

  const order = () => ask('POST', '/brand-order/create', { cartId: cart.cartId });
  // The cart has products by now, but no address.
  expect((await order()).status).toBe(400);
  const location = (await ask('POST', '/retailer/location', { buildingName: 'Shop 4', pincode: '411038' }))
    .body.data;
  await ask('PATCH', `/brand-cart/${cart.cartId}/address-update`, { locationId: location.id });
  await ask('PATCH', `/retailer/location/${location.id}`, { buildingName: 'Shop 5' });
  const payment = { paymentPreference: 'CASH', initialPaymentAmount: filled.minOrderAmount };
  await ask('PATCH', `/brand-cart/${cart.cartId}/payment/update`, payment);
  // A later change of the cart or the address changes neither the amount to pay now nor the cart's copy of the
  // address.
  expect((await add(first.id, 20)).body.data.deliveryAddress.buildingName).toBe('Shop 4');
  const { paymentDetails } = (await order()).body.data;
  const confirm = () => ask('GET', `/brand-order/payment/success?razorpayOrderId=${paymentDetails.id}`);
  // The order exists, but nobody has paid at the gateway yet, so it isn't listed either.
  expect((await confirm()).status).toBe(400);
  expect((await ask('GET', '/brand-order/orders')).body.data).toEqual([]);

  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  const checkout = `/outside/payment-gateway/checkout?order_id=${paymentDetails.id}`;
  await app.request(checkout, { method: 'POST', body: 'outcome=paid', headers });
  // While the gateway holds payments, a paid one counts as unconfirmed. The 503 leaves it
  // uncounted, so it can be confirmed below.
  await control('PATCH', '', { holdsPayments: true });
  expect((await confirm()).status).toBe(503);
  await control('PATCH', '', { holdsPayments: false });
  const { orderId } = (await confirm()).body.data;
  expect((await confirm()).body.data.orderId).toBe(orderId);
  const placed = (await ask('GET', `/brand-order/${orderId}`)).body.data;
  // The payment was confirmed twice and is counted once. The amount is the one worked out for 10
  // pieces, although 20 were ordered.
  expect(placed.payment.amountPaid).toBe(filled.minOrderAmount);
  expect((await ask('GET', '/brand-cart')).body.data.cartProductsCount).toBe(0);
  // Placing the order replaced the cart, so the old id is refused.
  expect((await add(first.id, 10)).status).toBe(404);

  const decide = (orderStatus: string) => ask('PATCH', `/brand-order/${orderId}`, { orderStatus });
  // Only the first brand step is done, so there is nothing to decide yet.
  expect((await decide('ACCEPTED')).status).toBe(400);
  await control('POST', '/brand-orders', { status: 'DELIVERED' });
  // Delivery completed the shipping step too, and a step can't be repeated.
  expect((await control('POST', '/brand-orders', { status: 'SHIPPED' })).status).toBe(400);
  expect((await decide('ACCEPTED')).body.data.storeStatus).toBe('ACCEPTED');
  // The first decision is final.
  expect((await decide('REJECTED')).status).toBe(400);
});
