import { hasLowSellingPrice } from './hasLowSellingPrice';

test.each([
  ['100', '35', true],
  ['100', '36', false],
  ['4.6', '1.61', true],
  ['100', '', true],
  ['100', '0', true],
  ['', '35', false],
  ['0', '', false],
])('at an MRP of "%s", a selling price of "%s" is low: %s', (mrp, sellingPrice, isLow) => {
  const usual = { mrp: 50, sellingPrice: 45 };
  expect(hasLowSellingPrice([usual, { mrp, sellingPrice }])).toBe(isLow);
});
