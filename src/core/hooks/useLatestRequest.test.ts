import { renderHook } from '@testing-library/react-native';
import type { Answer } from '@/core/api/http';
import { useLatestRequest } from './useLatestRequest';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const found = (text: string): Answer<string> => ({ ok: true, status: 200, data: text });

test('only the latest request is heard, however late the others answer', async () => {
  const { result } = renderHook(useLatestRequest);
  const heard: unknown[] = [];
  const onAnswer = (answer: Answer<string>) => heard.push(answer.ok && answer.data);
  let answerRice: (answer: Answer<string>) => void = () => {};

  result.current.ask(() => new Promise<Answer<string>>((resolve) => (answerRice = resolve)), onAnswer);
  await jest.runAllTimersAsync();
  result.current.ask(async () => found('oil'), onAnswer);
  await jest.runAllTimersAsync();
  answerRice(found('rice'));
  await jest.runAllTimersAsync();
  expect(heard).toEqual(['oil']);
});

test('a keystroke within the delay sends no request for the text before it', async () => {
  const { result } = renderHook(useLatestRequest);
  const sent: string[] = [];
  for (const text of ['r', 'ri', 'rice']) {
    result.current.ask(
      async () => {
        sent.push(text);
        return found(text);
      },
      () => {},
      300,
    );
    await jest.advanceTimersByTimeAsync(200);
  }
  await jest.advanceTimersByTimeAsync(200);
  expect(sent).toEqual(['rice']);
});

test('closing cancels the request on its way', async () => {
  const { result, unmount } = renderHook(useLatestRequest);
  const onAnswer = jest.fn();
  let signal: AbortSignal | undefined;
  result.current.ask((given) => {
    signal = given;
    return new Promise<Answer<string>>((resolve) => setTimeout(() => resolve(found('late')), 1000));
  }, onAnswer);
  await jest.advanceTimersByTimeAsync(10);
  unmount();
  await jest.runAllTimersAsync();
  expect(signal?.aborted).toBe(true);
  expect(onAnswer).not.toHaveBeenCalled();
});
