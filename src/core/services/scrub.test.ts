import { scrubAddress, scrubText } from './scrub';

test.each([
  [
    'https://api.example/order/48213/retailer/details?token=abc',
    'https://api.example/order/:id/retailer/details',
  ],
  ['https://api.example/homedelivery/v1/crm/9876543210/#top', 'https://api.example/homedelivery/v1/crm/:id/'],
  ['https://asha:geheim@api.example/x', 'https://api.example/x'],
  ['https://api.example/payment/unlink-vpa/asha@okbank', 'https://api.example/payment/unlink-vpa/:id'],
  ['/auth/otp?code=4821', '/auth/otp'],
])('of %s only %s is recorded', (address, recorded) => {
  expect(scrubAddress(address)).toBe(recorded);
});

test.each([
  ['Code 4821 is wrong', 'Code … is wrong'],
  ['PAN ABCDE1234F of 1234 5678 9012', 'PAN … of … … …'],
  ['Token 9f8e7d6c5b4a39281706f5e4d3c2b1a0 refused', 'Token … refused'],
  ["Can't read 'getSettlementDetailsOfShop' of row 12", "Can't read 'getSettlementDetailsOfShop' of row 12"],
  ['GET https://api.example/kyc/ABCDE1234F?pan=1 failed', 'GET https://api.example/kyc/:id failed'],
  ['Who asked? /kyc/?name=Asha&dob=1-2-90 failed', 'Who asked? /kyc/ failed'],
])('"%s" is recorded as "%s"', (text, recorded) => {
  expect(scrubText(text)).toBe(recorded);
});
