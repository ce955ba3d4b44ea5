import { useEffect, useEffectEvent, useState } from 'react';
import type { Answer } from '@/core/api/http';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';

export interface HelpRequest<T = unknown> {
  isShown: boolean;
  state: 'loading' | 'error' | 'success';
  /** The response of a successful request. */
  data?: T;
  send: () => void;
  close: () => void;
}

interface Options<T> {
  ask: () => Promise<Answer<T>>;
  /** Called when the retailer closes the dialog with the outcome. */
  onClose?: () => void;
  /** Opened by a deep link: the request is sent as soon as the component renders. */
  isAskedByLink: boolean;
}

/**
 * A request for help and the state of its dialog. The dialog can't be closed before there is a response or a
 * time-out.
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
    // Keep the response while the dialog slides out.
    setIsShown(false);
    onClose?.();
  }

  let state: HelpRequest['state'] = 'loading';
  if (answer && !running) state = answer.ok ? 'success' : 'error';
  return { isShown, state, data: answer?.ok ? answer.data : undefined, send, close };
}
