import en from '../src/core/texts/en.json';
import { expect, test } from './play';

const MINUTE_MS = 60_000;

test('the review’s result is there when the retailer looks for it again', async ({ startPhone }) => {
  const kyc = { status: 'PENDING' };
  const phone = await startPhone({ wish: { sample: 'new', profile: { displayName: 'Asha Stores', kyc } } });
  await phone.see(en.KYC_PENDING_1);
  await phone.world.act('/review', { status: 'APPROVED' });
  await phone.leave(MINUTE_MS);
  await phone.wait(1000);
  expect(phone.texts()).toContain(en.KYC_APPROVED_1);
});

test('a press on "Edit Business Details" can be taken back, and the shop stays approved', async ({
  startPhone,
}) => {
  const kyc = { status: 'APPROVED' };
  const phone = await startPhone({ wish: { sample: 'new', profile: { displayName: 'Asha Stores', kyc } } });
  await phone.tap(en.EDIT_BUSINESS_DETAILS);
  await phone.see(en.ENTER_SHOP_DETAILS);
  await phone.back();
  await phone.see(en.KYC_APPROVED_1);
  await phone.tap(en.ENTER_MY_SHOP);
  await phone.see('Welcome!');
});
