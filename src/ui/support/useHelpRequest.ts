import { useEffect, useEffectEvent, useState } from 'react';
import type { Answer } from '@/core/api/http';
import { useTries } from '@/core/hooks/tries';

export type HelpRequestState = 'hidden' | 'loading' | 'error' | 'success';

interface Options<T> {
  send: () => Promise<Answer<T>>;
  /** Runs when the retailer has closed the dialog that tells the outcome. */
  onClose?: () => void;
  /** A link asked for it: the request goes out as soon as the widget shows. */
  isAskedByLink: boolean;
}

/**
 * A request for help and what its dialog shows. The dialog stays until there is an answer, which the time-out
 * of every request sees to.
 */
export function useHelpRequest<T>({ send, onClose, isAskedByLink }: Options<T>) {
  const { busy, run } = useTries();
  const [answer, setAnswer] = useState<Answer<T> | null>(null);
  const request = () => run(1, send, setAnswer);

  const askFirst = useEffectEvent(() => {
    if (isAskedByLink) void request();
  });
  useEffect(() => askFirst(), []);

  function close() {
    if (busy) return;
    setAnswer(null);
    onClose?.();
  }

  let state: HelpRequestState = 'hidden';
  if (busy) state = 'loading';
  else if (answer) state = answer.ok ? 'success' : 'error';
  return { state, data: answer?.ok ? answer.data : undefined, request, close };
}
