import { renderHook } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { useLoop } from './useLoop';

function watchLoops() {
  const loop = { start: jest.fn(), stop: jest.fn(), reset: jest.fn() };
  jest.spyOn(Animated, 'loop').mockReturnValue(loop);
  return loop;
}

test('a loop runs while it plays, and ends when it is told to rest', () => {
  const loop = watchLoops();
  const { rerender } = renderHook(
    ({ playing }: { playing: boolean }) => useLoop({ durationMs: 1000, playing, restAt: 1 }),
    {
      initialProps: { playing: true },
    },
  );
  expect(loop.start).toHaveBeenCalledTimes(1);
  expect(loop.stop).not.toHaveBeenCalled();

  rerender({ playing: false });
  expect(loop.stop).toHaveBeenCalledTimes(1);
});

test('a loop ends with its picture', () => {
  const loop = watchLoops();
  const { unmount } = renderHook(() => useLoop({ durationMs: 1000, playing: true, restAt: 1 }));
  unmount();
  expect(loop.stop).toHaveBeenCalledTimes(1);
});
