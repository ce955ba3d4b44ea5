import { maskAccountNumber } from './settlementModes';

test.each([
  ['123456789012', '1234xxxxxxxx'],
  [50100234, '5010xxxx'],
  ['123', '123'],
  [undefined, ''],
])('of the account number %s the tile shows "%s"', (accountNumber, shown) => {
  expect(maskAccountNumber(accountNumber)).toBe(shown);
});
