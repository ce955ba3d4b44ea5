import { useEffect, useState } from 'react';
import type { Answer } from '@/core/api/http';

/** Requests of which only the latest is heard. A newer one, `cancel` and closing end the one before. */
function latestRequest() {
  let running: AbortController | undefined;

  function cancel() {
    running?.abort();
    running = undefined;
  }

  /** `hear` gets the answer unless something newer came. A search passes the time to wait for the next keystroke. */
  function ask<T>(
    request: (signal: AbortSignal) => Promise<Answer<T>>,
    hear: (answer: Answer<T>) => void,
    delayMs = 0,
  ) {
    cancel();
    running = new AbortController();
    const { signal } = running;
    const delay = setTimeout(async () => {
      const answer = await request(signal);
      if (!signal.aborted) hear(answer);
    }, delayMs);
    signal.addEventListener('abort', () => clearTimeout(delay));
  }

  return { ask, cancel };
}

export function useLatestRequest() {
  const [latest] = useState(latestRequest);
  useEffect(() => latest.cancel, [latest]);
  return latest;
}
