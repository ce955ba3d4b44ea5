import { isExpired } from './promoteCards';

const MINUTE_MS = 60_000;

test.each([
  ['a minute ago', new Date(Date.now() - MINUTE_MS).toISOString(), true],
  ['in a minute', new Date(Date.now() + MINUTE_MS).toISOString(), false],
  ['nobody knows when', 'soon', false],
  ['never', undefined, false],
])('a card that ended %s', (_when, expiryDate, expired) => {
  expect(isExpired({ uid: 'card', expiryDate })).toBe(expired);
});
