import { lineTotal } from './lineTotal';

test.each([
  [2, 25, '₹50'],
  [3, 12.5, '₹37.50'],
  [3, 33.33, '₹99.99'],
  [3, 0.1, '₹0.30'],
  [10, 1.1, '₹11'], // 11.000000000000002 for a computer
  [0, 80, '₹0'],
  [2, undefined, '₹0'],
])('%i × %s is %s', (quantity, sellingPrice, total) => {
  expect(lineTotal({ quantity, sellingPrice })).toBe(total);
});
