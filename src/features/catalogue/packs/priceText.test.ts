import { isPriceText } from './isPriceText';
import { priceText } from './priceText';

test.each([
  [89.5, '89.5'],
  // 10% off ₹99 in floating-point arithmetic.
  [89.10000000000001, '89.1'],
  [30.525, '30.53'],
  [0, '0'],
  [null, ''],
])('%p stands in its field as "%s", and can be typed over', (price, text) => {
  expect(priceText(price)).toBe(text);
  expect(isPriceText('mrp', text)).toBe(true);
});
