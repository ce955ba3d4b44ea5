import { timeLeft } from './timeLeft';

const HOUR = 3600;

test.each([
  [77 * HOUR, { kind: 'days', days: 3 }],
  [48 * HOUR - 1, { kind: 'days', days: 1 }],
  [24 * HOUR, { kind: 'days', days: 1 }],
  [24 * HOUR - 1, { kind: 'clock', clock: '23:59:59' }],
  [HOUR + 62, { kind: 'clock', clock: '01:01:02' }],
  [1, { kind: 'clock', clock: '00:00:01' }],
  [0, { kind: 'over' }],
])('%i seconds', (seconds, left) => {
  expect(timeLeft(seconds)).toEqual(left);
});
