import { formatMetric, formatNumber, getOrdinal } from './numbers';

test.each([
  [0, '0'],
  [950, '950'],
  [9999, '9,999'],
  [12345, '12.35k'],
  [99999, '100.00k'],
  [100000, '1.00L'],
  [12345678, '1.23Cr'],
  [10 ** 11, '10,000.00Cr'],
  [0.1 + 0.2, '0.3'],
  [1234.5, '1,234.5'],
  [-50000, '-50,000'],
  [-500000, '-500,000'],
])('the figure %d reads %s', (value, text) => {
  expect(formatMetric(value)).toBe(text);
});

test('two digits, and the days of a month', () => {
  expect([7, 10].map(formatNumber)).toEqual(['07', '10']);
  const days = [1, 2, 3, 4, 11, 12, 13, 20, 21, 22, 23, 24, 30, 31];
  expect(days.map((day) => day + getOrdinal(day)).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 20th 21st 22nd 23rd 24th 30th 31st',
  );
});
