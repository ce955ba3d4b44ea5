import { useEffect, useEffectEvent, useState } from 'react';
import type { Answer } from '@/core/api/http';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';

export interface HelpRequest<T = unknown> {
  isShown: boolean;
  state: 'loading' | 'error' | 'success';
  /** Of a request that succeeded. */
  data?: T;
  send: () => void;
  close: () => void;
}

interface Options<T> {
  ask: () => Promise<Answer<T>>;
  /** Runs when the retailer has closed the dialog that tells the outcome. */
  onClose?: () => void;
  /** A link asked for it: the request goes out as soon as the widget shows. */
  isAskedByLink: boolean;
}

/**
 * A request for help and what its dialog shows. The dialog stays until there is an answer, which the time-out
 * of every request sees to.
 */
export function useHelpRequest<T>({ ask, onClose, isAskedByLink }: Options<T>): HelpRequest<T> {
  const { running, runAlone } = useOneAtATime<'asking'>();
  const [answer, setAnswer] = useState<Answer<T> | null>(null);
  const [isShown, setIsShown] = useState(false);

  function send() {
    setIsShown(true);
    void runAlone('asking', async () => setAnswer(await ask()));
  }

  const askFirst = useEffectEvent(() => {
    if (isAskedByLink) send();
  });
  useEffect(() => askFirst(), []);

  function close() {
    if (running) return;
    // The answer stays: the dialog is still seen while it slides away.
    setIsShown(false);
    onClose?.();
  }

  let state: HelpRequest['state'] = 'loading';
  if (answer && !running) state = answer.ok ? 'success' : 'error';
  return { isShown, state, data: answer?.ok ? answer.data : undefined, send, close };
}
