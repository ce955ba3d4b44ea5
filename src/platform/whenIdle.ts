const LONGEST_WAIT_MS = 1000;

/** Runs what the screen in front can do without, once that is drawn. Some browsers can't tell when that is. */
export function whenIdle(task: () => void) {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(task, { timeout: LONGEST_WAIT_MS });
  else setTimeout(task);
}
