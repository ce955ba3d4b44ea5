import type { Answer, Failure } from '@/core/api/http';
import { errorToast } from '@/core/helpers/errorToast';
import { type RequestState, useRequest } from '@/core/hooks/useRequest';
import { useToday } from '@/core/hooks/useToday';

export type SingleCard<Card> = { kind: 'loading' | 'failed' | 'gone' } | { kind: 'ready'; card: Card };

/**
 * Loads the card that a link names, and again on each new day: its offer may have ended. Without an id nothing is loaded,
 * since the page then redirects.
 */
export function useSingleCard<Card>(
  id: string | null,
  load: (id: string, signal: AbortSignal) => Promise<Answer<Card>>,
) {
  const day = useToday().toDateString();
  const { state, retry } = useRequest({
    query: id === null ? null : { id, day },
    load: (query, signal) => load(query.id, signal),
    onFailure: (failure) => isGone(failure) || errorToast(),
  });
  return { state: cardOf(state), retry };
}

const isGone = (failure: Failure) => failure.kind === 'refused' && failure.status === 404;

function cardOf<Card>(state: RequestState<Card>): SingleCard<NonNullable<Card>> {
  if (state.kind === 'ready') return state.data ? { kind: 'ready', card: state.data } : { kind: 'gone' };
  return state.kind === 'failed' && isGone(state.failure) ? { kind: 'gone' } : { kind: state.kind };
}
