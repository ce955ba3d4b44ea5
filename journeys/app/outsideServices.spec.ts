import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';

test('every service learns which shop is at work, and hears of an accepted order', async ({ page }) => {
  const { events, shops } = await signIn(page, { orders: [{}] });
  const userId = String(shops[0]?.code);
  const orderId = shops[0]?.orders[0]?.orderId;
  await page.goto('/orders');
  await button(page, new RegExp(String(orderId))).click();
  const accepted = page.waitForResponse(/retailer\/accept/);
  await button(page, /Confirm Order/).click();
  await button(page.getByRole('dialog'), 'CONFIRM ORDER').click();
  const { totalBill } = (await (await accepted).json()).data;
  await expect(button(page, 'Mark as Dispatched')).toBeVisible();
  await button(page, 'Back').click();

  const heardBy = async (service: string) =>
    (await events<{ events: object[] }>(service)).flatMap((post) => post.events);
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
      .poll(() => heardBy(service), { message: service })
      .toEqual(
        expect.arrayContaining(reports.map((report) => expect.objectContaining({ ...report, userId }))),
      );
  }
});
