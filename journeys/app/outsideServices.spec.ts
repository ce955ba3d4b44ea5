import { expect, type Page, test } from '@playwright/test';
import { signIn } from '../retailer';

/** What one of the outside services has heard of the world's shop, in order. */
async function heardBy(page: Page, world: string, service: string): Promise<object[]> {
  const posts = await (await page.request.get(`/demo/worlds/${world}/events?service=${service}`)).json();
  return posts.flatMap(({ body }: { body: { events: object[] } }) => body.events);
}

test('every service learns which shop is at work, and hears of an accepted order', async ({ page }) => {
  const { world, shops } = await signIn(page, { orders: [{}] });
  const userId = String(shops[0]?.code);
  const orderId = shops[0]?.orders[0]?.orderId;
  await page.goto('/orders');
  await page.getByRole('button', { name: new RegExp(String(orderId)) }).click();
  const accepted = page.waitForResponse(/retailer\/accept/);
  await page.getByRole('button', { name: /Confirm Order/ }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm Order' }).click();
  const { totalBill } = (await (await accepted).json()).data;
  await expect(page.getByRole('button', { name: 'Mark as Dispatched' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  const event = (name: string, properties: object) => ({ operation: 'event', name, properties });
  const tap = { button: 'Confirm Order', screen: 'Orders Details' };
  const expected: Record<string, object[]> = {
    engagement: [
      { operation: 'login' },
      event('SCREEN_LOAD', expect.objectContaining({ screen: 'Orders List' })),
      event('BUTTON_CLICK', expect.objectContaining(tap)),
    ],
    marketing: [
      { operation: 'optIn', name: 'whatsapp' },
      { operation: 'contact', name: 'firstName', properties: { value: shops[0]?.displayName } },
      { operation: 'screen', name: 'Orders List' },
      event('BUTTON_CLICK', expect.objectContaining(tap)),
      event(tap.button, expect.objectContaining({ BUTTON: tap.button, Page: tap.screen })),
    ],
    'ads-events': [event('SET_USER_ID', { id: userId })],
    analytics: [event('SET_USER_ID', { id: userId }), event('ORDER_ACCEPTED', { Order_Value: totalBill })],
    attribution: [event('Order_Accepted', { Order_Value: totalBill })],
    'support-chat': [{ operation: 'user', properties: expect.objectContaining({ phoneCountryCode: '+91' }) }],
  };
  for (const [service, reports] of Object.entries(expected)) {
    await expect
      .poll(() => heardBy(page, world, service), { message: service })
      .toEqual(
        expect.arrayContaining(reports.map((report) => expect.objectContaining({ ...report, userId }))),
      );
  }
});
