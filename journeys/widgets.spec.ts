import { expect, type Page, test } from '@playwright/test';
import { signIn } from './retailer';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function failOnce(page: Page, world: string, fault: { path: string; method: string }) {
  await page.request.post(`/demo/worlds/${world}/faults`, { data: { ...fault, times: 1, status: 500 } });
}

test('a delisted shop that wants to see its coins is led to its re-activation, and comes back', async ({
  page,
}) => {
  await signIn(page, { sample: 'delisted' });
  await page.goto('/orders?orderStatus=new');
  await button(page, /^Get Coins/).click();
  const heading = page.getByRole('heading', { name: 'Activate Your Shop' });
  await expect(heading).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading).toBeHidden();
  await expect(page.getByRole('tab', { name: /New/ })).toBeVisible();
});

test('orders that could not be loaded come with one press and one request', async ({ page }) => {
  const { world, requests } = await signIn(page, { orders: [{ customer: { name: 'Asha Rao' } }] });
  await failOnce(page, world, { path: '/order/store/*/pending', method: 'GET' });
  await page.goto('/orders?orderStatus=new');
  await expect(page.getByText('Something went wrong!')).toBeVisible();

  const lists = async () => (await requests()).filter(({ path }) => path.includes('/pending')).length;
  const before = await lists();
  await button(page, 'RETRY').click();
  await expect(button(page, /Asha Rao/)).toBeVisible();
  expect(await lists()).toBe(before + 1);
});

test('a verification call that could not be asked for is asked for again', async ({ page }) => {
  const { world, requests } = await signIn(page, { isVerificationCallDue: true });
  await failOnce(page, world, { path: '/homedelivery/v1/shopsignupcallverification/*', method: 'POST' });
  await page.goto('/orders?orderStatus=new');
  await button(page, 'Support').click();
  await button(page, 'Get Verification Call').click();
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible();
  await button(page, 'RETRY').click();
  await expect(page.getByText('You will get a verification call shortly.')).toBeVisible();

  const calls = (await requests()).filter(({ path }) => path.includes('/shopsignupcallverification/'));
  expect(calls.filter(({ method }) => method === 'POST')).toHaveLength(2);
  await button(page, 'Okay').click();
  await expect(page.getByRole('dialog')).toBeHidden();
});
