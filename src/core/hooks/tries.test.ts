import type { Answer } from '@/core/api/http';
import { tries } from './tries';

const ok: Answer<string> = { ok: true, status: 200, data: 'saved' };
const lost: Answer<string> = { ok: false, failure: { kind: 'no answer' } };
const cancelled: Answer<string> = { ok: false, failure: { kind: 'cancelled' } };

test.each([
  ['the first attempt that succeeds ends it', [lost, ok, lost], 2, ok],
  ['the last failure is the outcome', [lost, lost, lost, ok], 3, lost],
  ['a cancelled request is not repeated', [cancelled, ok], 1, cancelled],
  ['a write that answers false is tried again', [false, true], 2, true],
])('%s', async (_, outcomes, attempts, outcome) => {
  const left = [...outcomes];
  const attempt = jest.fn(async () => left.shift() as Answer<string> | boolean);
  expect(await tries(3, attempt)).toEqual(outcome);
  expect(attempt).toHaveBeenCalledTimes(attempts);
});
