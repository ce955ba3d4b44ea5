import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { useCountdown, useRepeating } from './timers';

const NOON = new Date('2024-01-05T12:00:00+05:30').getTime();
beforeEach(() => jest.useFakeTimers({ now: NOON }));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));

test('a countdown follows the clock, also after the phone slept, and ends once', async () => {
  const onEnd = jest.fn();
  const { result, rerender } = renderHook(({ end }: { end: number }) => useCountdown(end, onEnd), {
    initialProps: { end: NOON + 30_000 },
  });
  expect(result.current).toBe(30);
  await pass(1000);
  expect(result.current).toBe(29);

  jest.setSystemTime(NOON + 20_000);
  await pass(1000);
  expect(result.current).toBe(9);
  await pass(60_000);
  expect(result.current).toBe(0);
  expect(onEnd).toHaveBeenCalledTimes(1);

  rerender({ end: Date.now() + 30_000 });
  expect(result.current).toBe(30);
});

test('a countdown under another screen stands still, ends in time, and is right once the retailer returns', async () => {
  let isFocused = false;
  let comeBack = () => {};
  const addListener = (_event: string, run: () => void) => {
    comeBack = run;
    return () => undefined;
  };
  const screen = { isFocused: () => isFocused, addListener } as never;
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(NavigationContext.Provider, { value: screen }, children);
  const onEnd = jest.fn();
  const { result } = renderHook(() => useCountdown(NOON + 30_000, onEnd), { wrapper });
  await pass(20_000);
  expect(result.current).toBe(30);
  isFocused = true;
  act(comeBack);
  expect(result.current).toBe(10);

  isFocused = false;
  await pass(10_000);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(result.current).toBe(0);
});

test('a repeating action waits for its last run, pauses, and ends with its screen', async () => {
  const finish: (() => void)[] = [];
  const action = jest.fn(() => new Promise<void>((resolve) => finish.push(resolve)));
  const { rerender, unmount } = renderHook(
    ({ everyMs }: { everyMs: number | null }) => useRepeating(action, everyMs),
    {
      initialProps: { everyMs: 5000 } as { everyMs: number | null },
    },
  );
  await pass(15_000);
  expect(action).toHaveBeenCalledTimes(1);
  finish[0]?.();
  await pass(5000);
  expect(action).toHaveBeenCalledTimes(2);
  finish[1]?.();

  rerender({ everyMs: null });
  await pass(20_000);
  expect(action).toHaveBeenCalledTimes(2);
  rerender({ everyMs: 5000 });
  unmount();
  await pass(20_000);
  expect(action).toHaveBeenCalledTimes(2);
});
