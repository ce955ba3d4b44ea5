import { useEffect, useState } from 'react';
import type { Answer } from '@/core/api/http';

/**
 * Runs requests of which only the latest counts. A newer request, `cancel` and unmounting abort the one
 * before.
 */
function latestRequest() {
  let running: AbortController | undefined;
  let hasFailed = false;

  function cancel() {
    running?.abort();
    running = undefined;
  }

  /**
   * Calls `onAnswer` unless the request was aborted. `delayMs` delays the request, for a search that waits
   * for the next keystroke.
   */
  function ask<T>(
    request: (signal: AbortSignal) => Promise<Answer<T>>,
    onAnswer: (answer: Answer<T>) => void,
    delayMs = 0,
  ) {
    cancel();
    hasFailed = false;
    running = new AbortController();
    const { signal } = running;
    const delay = setTimeout(async () => {
      const answer = await request(signal);
      if (signal.aborted) return;
      hasFailed = !answer.ok;
      onAnswer(answer);
    }, delayMs);
    signal.addEventListener('abort', () => clearTimeout(delay));
  }

  return {
    ask,
    cancel,
    /** Whether the latest request has failed. False while one is running, which would only begin anew. */
    hasFailed: () => hasFailed,
  };
}

export function useLatestRequest() {
  const [latest] = useState(latestRequest);
  useEffect(() => latest.cancel, [latest]);
  return latest;
}
