import { useEffect, useEffectEvent, useState } from 'react';
import { type Answer, type Failure, NO_ANSWER } from '@/core/api/http';
import { useLatestRequest } from './useLatestRequest';

export type RequestState<Data> =
  { kind: 'loading' } | { kind: 'failed'; failure: Failure } | { kind: 'ready'; data: Data };

interface Options<Data, Query> {
  /** What is asked for. When it changes, the record is forgotten and loaded anew; null waits. */
  query?: Query | null;
  /** Whatever the request depends on belongs into `query`. */
  load: (query: Query, signal: AbortSignal) => Promise<Answer<Data>>;
  /** How long a new query waits for the next keystroke. */
  delayMs?: number;
  onLoaded?: (data: Data) => void;
  /** Hears of every load that failed, as for a toast. */
  onFailure?: (failure: Failure) => void;
}

interface Held<Data> {
  queryText: string | undefined;
  state: RequestState<Data>;
  isRefreshing: boolean;
  /** The last load failed, also where the record from before still shows. */
  hasFailed: boolean;
  /** The record was changed here after the last load began. */
  isChanged?: boolean;
}

const LOADING = { state: { kind: 'loading' }, isRefreshing: false, hasFailed: false } as const;
const SETTLED = { isRefreshing: false, hasFailed: false };

/** One record, loaded when the screen opens. Only the latest load is heard, and none after closing. */
export function useRequest<Data, Query = undefined>(options: Options<Data, Query>) {
  const { query, load, delayMs, onLoaded, onFailure } = options;
  const latest = useLatestRequest();
  const queryText = JSON.stringify(query);
  const [held, setHeld] = useState<Held<Data>>({ ...LOADING, queryText });
  // While drawing, so that the old record never shows under the new query.
  if (held.queryText !== queryText) setHeld({ ...LOADING, queryText });

  function hear(answer: Answer<Data>) {
    if (answer.ok) {
      const loaded = { kind: 'ready', data: answer.data } as const;
      setHeld((last) => ({ ...last, ...SETTLED, state: last.isChanged ? last.state : loaded }));
      onLoaded?.(answer.data);
      return;
    }
    const { failure } = answer;
    setHeld((last) => ({
      ...last,
      state: last.state.kind === 'ready' ? last.state : { kind: 'failed', failure },
      isRefreshing: false,
      hasFailed: true,
    }));
    if (failure.kind !== 'cancelled') onFailure?.(failure);
  }

  function ask(meanwhile: Partial<Held<Data>> | null, waitMs = 0) {
    if (query === null) return;
    if (meanwhile) setHeld((last) => ({ ...last, ...meanwhile, isChanged: false }));
    // A loader that throws has failed too, or its spinner would turn for ever.
    latest.ask((signal) => load(query as Query, signal).catch(() => NO_ANSWER), hear, waitMs);
  }

  const begin = useEffectEvent(() => ask(null, delayMs));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a query is the same when its text is
  useEffect(() => {
    begin();
    return latest.cancel;
  }, [latest, queryText]);

  const { state, isRefreshing, hasFailed } = held;
  return {
    state,
    /** The record, for a screen that draws the same with and without it. */
    data: state.kind === 'ready' ? state.data : undefined,
    isRefreshing,
    hasFailed,
    /** Loads again behind the spinner. */
    retry: () => ask(LOADING),
    /** Loads again unseen, as on coming back. The record stays, also when that fails. */
    reload: () => ask({}),
    /** `reload` for a pull: `isRefreshing` until it ends. */
    refresh: () => ask({ isRefreshing: true }),
    /** Changes the held record, as after a write. A load on its way is older than that, and is not taken. */
    change(changed: (data: Data) => Data) {
      setHeld((last) =>
        last.state.kind === 'ready' && last.queryText === queryText
          ? { ...last, isChanged: true, state: { kind: 'ready', data: changed(last.state.data) } }
          : last,
      );
    },
  };
}
