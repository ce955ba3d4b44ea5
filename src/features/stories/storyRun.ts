import { Easing } from 'react-native';

export const storyDuration = 5000;

/** The easing with which a bar fills, also after a pause. */
export const storyEasing = Easing.bezier(0.42, 0, 1, 1);

/** Reasons for a story to pause. It runs only while there is none. */
export type Hold =
  | 'covered'
  | 'background'
  | 'touch'
  | 'picture'
  | 'sheet'
  | 'linkSheet'
  | 'dialog'
  | 'panel'
  | 'like'
  | 'fetch';

interface Options {
  count: number;
  startIndex: number;
  /** Called when another story is shown, or the same one from its beginning. */
  onShow: (index: number) => void;
  /** Called when a story starts, or goes on after a pause. `duration` is the time that it has left, in ms. */
  onRun: (index: number, duration: number) => void;
  onPause: (index: number, duration: number) => void;
  onLeave: () => void;
}

/** The viewer's clock. It decides which story runs, for how long, and when the viewer closes. */
export function storyRun({ count, startIndex, onShow, onRun, onPause, onLeave }: Options) {
  const holds = new Set<Hold>();
  let activeIndex = startIndex;
  let duration = storyDuration;
  let running: { since: number; timer: ReturnType<typeof setTimeout> } | null = null;
  let phase: 'waiting' | 'playing' | 'finished' | 'closed' = 'waiting';
  let isSharing = false;

  function pause() {
    if (!running) return;
    clearTimeout(running.timer);
    // The time left is the unfilled part of the bar, which the easing has filled unevenly.
    const spent = Math.min(1, Math.max(0, Date.now() - running.since) / (duration || 1));
    duration = Math.round(duration * (1 - storyEasing(spent)));
    running = null;
    onPause(activeIndex, duration);
  }

  function goOn() {
    if (holds.has('covered') || holds.has('background')) return;
    if (phase === 'finished' && !isSharing) {
      phase = 'closed';
      onLeave();
    } else if (phase === 'playing' && !running && holds.size === 0) {
      running = { since: Date.now(), timer: setTimeout(next, duration) };
      onRun(activeIndex, duration);
    }
  }

  function show(index: number) {
    pause();
    activeIndex = index;
    duration = storyDuration;
    onShow(index);
    goOn();
  }

  function next() {
    if (phase !== 'playing') return;
    if (activeIndex < count - 1) return show(activeIndex + 1);
    pause();
    phase = 'finished';
    goOn();
  }

  return {
    start() {
      if (phase === 'waiting') phase = 'playing';
      goOn();
    },
    next,
    previous() {
      if (phase === 'playing' && activeIndex > 0) show(activeIndex - 1);
    },
    hold(reason: Hold) {
      holds.add(reason);
      pause();
    },
    release(reason: Hold) {
      holds.delete(reason);
      goOn();
    },
    /** The stories run on behind the sheet that shares a picture, but the viewer closes only after the sheet. */
    setSharing(isOpen: boolean) {
      isSharing = isOpen;
      goOn();
    },
    close() {
      pause();
      phase = 'closed';
    },
  };
}
