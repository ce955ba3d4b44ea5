import { storyRun } from './storyRun';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function play(startIndex: number) {
  const callbacks = { onShow: jest.fn(), onRun: jest.fn(), onPause: jest.fn(), onLeave: jest.fn() };
  const run = storyRun({ count: 2, startIndex, ...callbacks });
  run.start();
  return { run, ...callbacks };
}

test('the stories play in turn, and the viewer leaves once', () => {
  const { run, onShow, onLeave } = play(0);
  jest.advanceTimersByTime(9999);
  expect(onShow.mock.calls).toEqual([[1]]);
  expect(onLeave).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(onLeave).toHaveBeenCalledTimes(1);
  run.next();
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test('a story goes on with the time that its bar has left when the last hold ends', () => {
  const { run, onRun } = play(0);
  jest.advanceTimersByTime(2000);
  run.hold('picture');
  run.hold('covered');
  run.release('picture');
  jest.advanceTimersByTime(20_000);
  run.release('covered');
  expect(onRun.mock.calls).toEqual([
    [0, 5000],
    [0, 3926],
  ]);
});

test('going back replays the story before, and stops at the first', () => {
  const { run, onRun } = play(1);
  jest.advanceTimersByTime(2000);
  run.previous();
  run.previous();
  expect(onRun.mock.calls).toEqual([
    [1, 5000],
    [0, 5000],
  ]);
});

test('the viewer leaves only when the share sheet has closed and nothing lies on top', () => {
  const { run, onLeave } = play(1);
  run.setSharing(true);
  jest.advanceTimersByTime(5000);
  run.hold('covered');
  run.setSharing(false);
  expect(onLeave).not.toHaveBeenCalled();
  run.release('covered');
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test('nothing runs after closing', () => {
  const { run, onRun, onLeave } = play(1);
  run.hold('like');
  run.close();
  run.release('like');
  jest.advanceTimersByTime(20_000);
  expect(onRun).toHaveBeenCalledTimes(1);
  expect(onLeave).not.toHaveBeenCalled();
});
