import { isExpired } from './promoteCards';

const NOW = Date.parse('2024-06-05T12:00');

test.each([
  ['a minute ago', '2024-06-05T11:59', true],
  ['in a minute', '2024-06-05T12:01', false],
  ['nobody knows when', 'soon', false],
  ['never', undefined, false],
])('a card that ended %s', (_when, expiryDate, expired) => {
  expect(isExpired({ uid: 'card', expiryDate }, NOW)).toBe(expired);
});
