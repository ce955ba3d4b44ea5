import { act, renderHook } from '@testing-library/react-native';
import type { Answer } from '@/core/api/http';
import { tries, useTries } from './tries';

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

test('a control is busy until the last attempt, tells the outcome once and ignores a second press', async () => {
  const { result } = renderHook(useTries);
  const answers: ((answer: Answer<string>) => void)[] = [];
  const attempt = () => new Promise<Answer<string>>((resolve) => answers.push(resolve));
  const done = jest.fn();

  act(() => {
    result.current.run(2, attempt, done);
    result.current.run(2, attempt, done);
  });
  await act(async () => answers[0]?.(lost));
  expect(result.current.busy).toBe(true);
  expect(done).not.toHaveBeenCalled();

  await act(async () => answers[1]?.(lost));
  expect(result.current.busy).toBe(false);
  expect(done).toHaveBeenCalledTimes(1);
  expect(answers).toHaveLength(2);
});
