import { useEffect, useEffectEvent, useState } from 'react';
import type { Answer } from '@/core/api/http';
import { errorToast } from '@/core/helpers/errorToast';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';

export type SingleCard<Card> = { kind: 'loading' | 'failed' | 'gone' } | { kind: 'ready'; card: Card };

/** Loads the card that a link names. Without an id it waits: the page leads elsewhere then. */
export function useSingleCard<Card>(
  id: string | null,
  load: (id: string, signal: AbortSignal) => Promise<Answer<Card>>,
) {
  const latest = useLatestRequest();
  const [state, setState] = useState<SingleCard<Card>>({ kind: 'loading' });

  function retry() {
    setState({ kind: 'loading' });
    if (id === null) return;
    latest.ask((signal) => load(id, signal), hear);
  }

  function hear(answer: Answer<Card>) {
    if (answer.ok && answer.data) {
      setState({ kind: 'ready', card: answer.data });
      return;
    }
    const isGone = answer.ok || (answer.failure.kind === 'refused' && answer.failure.status === 404);
    setState({ kind: isGone ? 'gone' : 'failed' });
    if (!isGone) errorToast();
  }

  // A link that is pressed while the page is open names another card for it.
  const begin = useEffectEvent(retry);
  // biome-ignore lint/correctness/useExhaustiveDependencies: anew for every id
  useEffect(() => begin(), [id]);

  return { state, retry };
}
