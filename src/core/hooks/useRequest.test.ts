import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import type { Answer } from '@/core/api/http';
import { useRequest } from './useRequest';

const failure = { kind: 'no answer' } as const;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open(first: string | null = 'a', isFocused = () => true) {
  const asked: { signal: AbortSignal; resolve: (answer: Answer<string>) => void }[] = [];
  const onFailure = jest.fn();
  const load = (_: string, signal: AbortSignal) =>
    new Promise<Answer<string>>((resolve) => asked.push({ signal, resolve }));
  const hook = renderHook(({ query }: { query: string | null }) => useRequest({ query, load, onFailure }), {
    initialProps: { query: first },
    wrapper: ({ children }: { children: ReactNode }) =>
      createElement(NavigationContext, { value: { isFocused } as NavigationProp<ParamListBase> }, children),
  });
  const send = () => act(() => jest.advanceTimersByTimeAsync(0));
  /** With null the request fails. */
  async function answer(index: number, data: string | null) {
    await send();
    await act(async () =>
      asked[index]?.resolve(data ? { ok: true, status: 200, data } : { ok: false, failure }),
    );
  }
  return { ...hook, asked, onFailure, send, answer };
}

test('a failed load is told, and retry loads behind the spinner', async () => {
  const { result, answer, onFailure } = open();
  await answer(0, null);
  expect(result.current.state).toEqual({ kind: 'failed', failure });
  expect(onFailure).toHaveBeenCalledTimes(1);

  act(() => result.current.retry());
  expect(result.current.state).toEqual({ kind: 'loading' });
  await answer(1, 'rice');
  expect(result.current).toMatchObject({ state: { kind: 'ready', data: 'rice' }, hasFailed: false });
});

test('a load that fails behind another page is not told over that page', async () => {
  const { result, answer, onFailure } = open('a', () => false);
  await answer(0, null);
  expect(result.current.hasFailed).toBe(true);
  expect(onFailure).not.toHaveBeenCalled();
});

test.each([
  ['reload', false, 0],
  ['refresh', true, 1],
] as const)('%s keeps the record while it runs and when it fails', async (again, isRefreshing, told) => {
  const { result, answer, onFailure } = open();
  await answer(0, 'rice');
  act(() => result.current[again]());
  expect(result.current).toMatchObject({ data: 'rice', isRefreshing });
  await answer(1, null);
  expect(result.current).toMatchObject({ data: 'rice', isRefreshing: false, hasFailed: told > 0 });
  expect(onFailure).toHaveBeenCalledTimes(told);
});

test('null waits, a new query forgets the record, and late answers are dropped', async () => {
  const { result, rerender, unmount, asked, send, answer } = open(null);
  await send();
  expect(asked).toHaveLength(0);

  rerender({ query: 'a' });
  await send();
  rerender({ query: 'b' });
  await answer(1, 'beans');
  await answer(0, 'apples');
  expect(result.current.data).toBe('beans');

  rerender({ query: 'c' });
  expect(result.current.state).toEqual({ kind: 'loading' });
  await send();
  unmount();
  expect(asked[2]?.signal.aborted).toBe(true);
});

test('a change outlasts the load that was on its way, but not the next one', async () => {
  const { result, answer } = open();
  await answer(0, 'rice');
  act(() => result.current.refresh());
  act(() => result.current.change((name) => `brown ${name}`));
  await answer(1, 'rice');
  expect(result.current).toMatchObject({ data: 'brown rice', isRefreshing: false });

  act(() => result.current.reload());
  await answer(2, 'red rice');
  expect(result.current.data).toBe('red rice');
});

test('a loader that throws has failed', async () => {
  const { result } = renderHook(() => useRequest({ load: () => Promise.reject(new TypeError()) }));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(result.current.state.kind).toBe('failed');
});
