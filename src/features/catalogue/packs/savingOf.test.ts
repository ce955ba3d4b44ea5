import { savingOf } from './savingOf';

test.each([
  [100, 90, 10],
  [10.1, 9.9, 0.2],
  ['55', '49.99', 5.01],
  [50, 60, 0],
  ['100', '', 0],
  [null, 20, 0],
])('at an MRP of %p, a price of %p saves %p', (mrp, sellingPrice, saving) => {
  expect(savingOf({ mrp, sellingPrice })).toBe(saving);
});
