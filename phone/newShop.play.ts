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
