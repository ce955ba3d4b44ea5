import { expect, test } from '@playwright/test';
import { signIn } from '../retailer';

test('an order whose products are missing is cancelled once the marketplace agrees', async ({ page }) => {
  const order = {
    customer: { name: 'Asha Rao' },
    retailer_products: [{ name: 'Toor Dal' }, { name: 'Sugar' }],
  };
  const { world, requests } = await signIn(page, { orders: [order] });
  const refusal = { errors: [{ message: 'The order is locked' }, { message: 'Try again later' }] };
  await page.request.post(`/demo/worlds/${world}/faults`, {
    data: { path: '/order/*/retailer/reject', method: 'POST', times: 1, status: 400, body: refusal },
  });
  const marked = async () => (await requests()).filter(({ path }) => path.includes('/store-product-oos/'));
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await page.goto('/orders');
  await page
    .getByRole('button', { name: /Asha Rao/ })
    .first()
    .click();
  await button('Reject').click();
  await button('CANCEL ORDER').click();
  await page.getByRole('radio', { name: 'Products are out of stock' }).click();
  await button('Reject Order').click();
  await page.getByRole('checkbox', { name: /Sugar/ }).click();

  await button('SUBMIT').click();
  await expect(page.getByText(/The order is locked.*Try again later/)).toBeVisible();
  await expect(page.getByText('Order Cancelled')).toBeHidden();
  expect(await marked()).toEqual([]);

  await button('SUBMIT').click();
  await expect(page.getByText(/are now marked/)).toBeVisible();
  expect(await marked()).toMatchObject([{ method: 'PATCH', body: { productIds: [expect.any(Number)] } }]);
  await button('Back to Orders').click();
  await page.getByRole('tab', { name: /Closed/ }).click();
  await expect(page.getByRole('button', { name: /Asha Rao.*CANCELLED/ }).first()).toBeVisible();
});
