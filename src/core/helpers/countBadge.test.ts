import { countBadge } from './countBadge';

test.each([
  [0, null],
  [Number.NaN, null],
  [7, '07'],
  [99, '99'],
  [100, '99+'],
])('%d reads %s', (count, badge) => {
  expect(countBadge(count)).toBe(badge);
});
