import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

const SECOND_MS = 1000;

/**
 * Whole seconds until `end` (epoch milliseconds), read from the clock, so that a phone that slept shows the
 * right time. 0 from then on, and without an end. `onEnd` runs once for each end, at once if it has passed.
 */
export function useCountdown(end: number | null, onEnd?: () => void): number {
  const [now, setNow] = useState(Date.now);
  const finish = useEffectEvent(() => onEnd?.());

  // Before the screen is painted, or a new end would show for a moment with the old clock.
  useLayoutEffect(() => {
    if (end === null) return;
    let tick: ReturnType<typeof setTimeout>;
    const count = () => {
      const left = end - Date.now();
      setNow(Date.now());
      if (left <= 0) finish();
      else tick = setTimeout(count, left % SECOND_MS || SECOND_MS);
    };
    count();
    return () => clearTimeout(tick);
  }, [end]);

  return end === null ? 0 : Math.max(0, Math.ceil((end - now) / SECOND_MS));
}

/**
 * Runs the action every so many milliseconds while the screen is open; null pauses. A tick that finds the
 * last run still busy is left out.
 */
export function useRepeating(action: () => unknown, everyMs: number | null) {
  const run = useEffectEvent(() => action());

  useEffect(() => {
    if (everyMs !== null) return repeat(() => run(), everyMs);
  }, [everyMs]);
}

/** Answers how to stop it. */
function repeat(action: () => unknown, everyMs: number): () => void {
  let isBusy = false;
  const timer = setInterval(async () => {
    if (isBusy) return;
    isBusy = true;
    try {
      await action();
    } finally {
      isBusy = false;
    }
  }, everyMs);
  return () => clearInterval(timer);
}
