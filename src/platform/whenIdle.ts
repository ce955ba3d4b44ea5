const LONGEST_WAIT_MS = 1000;

/** Runs a task that can wait until the current screen is drawn. Some browsers lack `requestIdleCallback`. */
export function whenIdle(task: () => void) {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(task, { timeout: LONGEST_WAIT_MS });
  else setTimeout(task);
}
