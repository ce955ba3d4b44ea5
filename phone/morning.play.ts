import en from '../src/core/texts/en.json';
import { expect, test } from './play';

test('a shop’s morning', async ({ startPhone }) => {
  test.slow();
  const phone = await startPhone({ wish: null });
  const { world } = phone;
  const [order] = world.shops[0]?.orders ?? [];
  const row = new RegExp(`#${order?.orderId} `);
  /** The bodies of what the marketplace has taken. */
  const taken = async (path: string, method: string) =>
    (await world.requests(path, method)).filter(({ status }) => status === 200).map(({ body }) => body);

  await test.step('the retailer signs in with the code that the phone reads from the SMS', async () => {
    await phone.type(en.ENTER_PHONE_NUMBER, world.phoneNumber);
    await phone.tap('NEXT');
    await phone.see(en.ENTER_OTP);
    phone.receiveSms(`<#> ${world.code} is your code for Kirovo Partner. 0123456789a`);
    await phone.see('Pending Orders!');
  });

  await test.step('an order is changed, accepted, dispatched and delivered', async () => {
    await phone.tap(en.SEE_DETAILS);
    await phone.tap(row);
    await phone.tap('Qty −');
    await phone.tap('CONTINUE');
    await phone.tap(/^Submit Changes/);
    await phone.tap('CONFIRM ORDER');
    await phone.see('Waiting for customer’s approval');
    await world.act(`/orders/${order?.orderId}`, { customer: 'approve' });
    await phone.back();
    await phone.back();
    await phone.tap(/^In-Progress/);
    await phone.tap(row);
    await phone.tap('Mark as Dispatched');
    await phone.tap('Mark as Delivered');
    await phone.see('SUCCESSFULLY DELIVERED');
  });

  await test.step('a push message tells of the next one', async () => {
    const data = { heading: 'New order', text: '₹250', channel: 'beep' };
    phone.receivePush({ messageId: 'm1', data });
    await phone.wait(500);
    expect(phone.asked('notification')).toMatchObject([{ title: 'New order', body: '₹250' }]);
  });

  await test.step('the back button leaves the order, then its list, and on the home the app', async () => {
    await phone.back();
    await phone.see('In-Progress');
    await phone.back();
    await phone.see(en.SHARE_MY_SHOP);
    expect(phone.asked('leave the app')).toHaveLength(0);
    await phone.back();
    expect(phone.asked('leave the app')).toHaveLength(1);
  });

  await test.step('an offer is shared to WhatsApp, with its picture', async () => {
    await phone.tap(en.SHARE_ON_WHATSAPP);
    await phone.wait(2000);
    expect(phone.asked('share')).toMatchObject([
      { social: 'whatsapp', url: expect.stringMatching(/^file:/) },
    ]);
  });

  await test.step('a picture of the shop is taken and uploaded', async () => {
    await phone.tap('Account');
    await phone.tap('Your Shop Photo');
    await phone.tap('Take Photo');
    await phone.wait(2000);
    expect(await taken('/imageupload/', 'POST')).toHaveLength(1);
    expect(await taken('/retailer/store/data/', 'PATCH')).toHaveLength(1);
    await phone.back();
  });

  await test.step('a product gets a new price, and the back button closes its sheet', async () => {
    await phone.tap(/Products$/);
    await phone.tap('View My Products');
    await phone.tap('Edit');
    await phone.see('Update Product');
    await phone.back();
    await phone.tap('Edit');
    await phone.type('Selling Price', '270');
    await phone.tap('Update Product');
    await phone.wait(1000);
    const [change] = await taken('/search/retailerproductvariant/', 'PATCH');
    const products = expect.arrayContaining([expect.objectContaining({ sellingPrice: 270 })]);
    expect(change).toMatchObject({ products });
  });

  await test.step('signing out forgets the session', async () => {
    await phone.tap('Account');
    await phone.tap(en.LOGOUT);
    await phone.see(en.LETS_GET_STARTED);
    expect(phone.asked('forget the push token')).toHaveLength(1);
    phone.receivePush({ messageId: 'm2', data: { heading: 'For the last user', channel: 'beep' } });
    await phone.wait(500);
    expect(phone.asked('hide a notification')).toEqual(['m2']);
  });

  await test.step('the back button leaves the sign-in page, too', async () => {
    await phone.back();
    expect(phone.asked('leave the app')).toHaveLength(2);
  });
});
