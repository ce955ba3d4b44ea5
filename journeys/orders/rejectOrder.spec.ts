import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';

test('an order whose products are missing is cancelled once the marketplace agrees', async ({ page }) => {
  const order = {
    customer: { name: 'Asha Rao' },
    retailer_products: [{ name: 'Toor Dal' }, { name: 'Sugar' }],
  };
  const { fault, requests } = await signIn(page, { orders: [order] });
  const refusal = { errors: [{ message: 'The order is locked' }, { message: 'Try again later' }] };
  await fault({ path: '/order/*/retailer/reject', method: 'POST', times: 1, status: 400, body: refusal });
  const marked = () => requests('/store-product-oos/');

  await page.goto('/orders');
  await button(page, /Asha Rao/)
    .first()
    .click();
  await button(page, 'Reject').click();
  await button(page, 'CANCEL ORDER').click();
  await page.getByRole('radio', { name: 'Products are out of stock' }).click();
  await button(page, 'Reject Order').click();
  await page.getByRole('checkbox', { name: /Sugar/ }).click();

  await button(page, 'SUBMIT').click();
  await expect(page.getByText(/The order is locked.*Try again later/)).toBeVisible();
  await expect(page.getByText('Order Cancelled')).toBeHidden();
  expect(await marked()).toEqual([]);

  await button(page, 'SUBMIT').click();
  await expect(page.getByText(/are now marked/)).toBeVisible();
  expect(await marked()).toMatchObject([{ method: 'PATCH', body: { productIds: [expect.any(Number)] } }]);
  await button(page, 'Back to Orders').click();
  await page.getByRole('tab', { name: /Closed/ }).click();
  await expect(button(page, /Asha Rao.*CANCELLED/).first()).toBeVisible();
});

test('nothing is left to choose once the customer has cancelled the order', async ({ page }) => {
  const order = { orderId: 7, retailer_products: [{ name: 'Sugar' }] };
  const { act, requests } = await signIn(page, { orders: [order] });
  await page.goto('/orders/7');
  await button(page, 'Reject').click();
  await button(page, 'CANCEL ORDER').click();
  await page.getByRole('radio', { name: 'Products are out of stock' }).click();
  await button(page, 'Reject Order').click();
  await page.getByRole('checkbox', { name: /Sugar/ }).click();
  await act('/orders/7', { customer: 'cancel' });
  await button(page, 'SUBMIT').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('ORDER CANCELLED', { exact: true })).toBeVisible();
  expect(await requests('/store-product-oos/')).toEqual([]);
});
