import { findOrderDate } from './findOrderDate';

const today = new Date(2025, 2, 10, 0, 5);

test.each([
  [-1, '11/03/25'],
  [0, 'Today'],
  [1, '1 day ago'],
  [7, '7 days ago'],
  [8, '1 week ago'],
  [14, '1 week ago'],
  [15, '2 week ago'],
  [30, '4 week ago'],
  [31, '1 month ago'],
  [62, '2 month ago'],
  [364, '11 month ago'],
  [365, '1 year ago'],
  [366, '09/03/24'],
  [Number.NaN, ''],
])('late in the evening %d days ago reads "%s"', (days, label) => {
  expect(findOrderDate(String(new Date(2025, 2, 10 - days, 23, 50)), today)).toBe(label);
});
