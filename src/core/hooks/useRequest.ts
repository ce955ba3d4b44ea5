import { useEffect, useEffectEvent, useState } from 'react';
import { type Answer, type Failure, NO_ANSWER } from '@/core/api/http';
import { useIsSeen } from './focus';
import { useLatestRequest } from './useLatestRequest';

export type RequestState<Data> =
  { kind: 'loading' } | { kind: 'failed'; failure: Failure } | { kind: 'ready'; data: Data };

interface Options<Data, Query> {
  /** What to load. A change clears the record and loads the new one; null waits. */
  query?: Query | null;
  /** Everything that the request depends on has to be in `query`. */
  load: (query: Query, signal: AbortSignal) => Promise<Answer<Data>>;
  /** How long a new query waits for the next keystroke. */
  delayMs?: number;
  onLoaded?: (data: Data) => void;
  /** Called if a load fails that the retailer waits for while the screen is in front, for example to show a toast. */
  onFailure?: (failure: Failure) => void;
}

interface Held<Data> {
  queryText: string | undefined;
  state: RequestState<Data>;
  isRefreshing: boolean;
  /** Whether a load failed that the retailer waits for. The earlier record may still be shown. */
  hasFailed: boolean;
  /** Whether `change` was called after the last load began. */
  isChanged?: boolean;
}

const LOADING = { state: { kind: 'loading' }, isRefreshing: false, hasFailed: false } as const;
const SETTLED = { isRefreshing: false, hasFailed: false };

/** Loads a record when the screen opens. Only the latest load counts, and none after unmounting. */
export function useRequest<Data, Query = undefined>(options: Options<Data, Query>) {
  const { query, load, delayMs, onLoaded, onFailure } = options;
  const latest = useLatestRequest();
  const isSeen = useIsSeen();
  const queryText = JSON.stringify(query);
  const [held, setHeld] = useState<Held<Data>>({ ...LOADING, queryText });
  // Set during rendering, so that the old record never shows for the new query.
  if (held.queryText !== queryText) setHeld({ ...LOADING, queryText });

  function take(answer: Answer<Data>, isUnasked: boolean) {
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
      hasFailed: last.hasFailed || !isUnasked,
    }));
    if (failure.kind !== 'cancelled' && !isUnasked && isSeen()) onFailure?.(failure);
  }

  function ask(meanwhile: Partial<Held<Data>> | null, waitMs = 0, isUnasked = false) {
    if (query === null) return;
    if (meanwhile) setHeld((last) => ({ ...last, ...meanwhile, isChanged: false }));
    // An exception counts as a failure, or the spinner would turn for ever.
    latest.ask(
      (signal) => load(query as Query, signal).catch(() => NO_ANSWER),
      (answer) => take(answer, isUnasked),
      waitMs,
    );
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
    /** The record, or undefined while there is none. */
    data: state.kind === 'ready' ? state.data : undefined,
    isRefreshing,
    hasFailed,
    /** Loads again and shows the spinner. */
    retry: () => ask(LOADING),
    /** Loads again in the background. The record stays, even if the load fails, which isn't told then. */
    reload: () => ask({}, 0, state.kind === 'ready'),
    /** Like `reload`, for a pull to refresh: `isRefreshing` is true until it ends. */
    refresh: () => ask({ isRefreshing: true }),
    /**
     * Changes the record without a request, for example after a write. A load that is already running is then
     * ignored, since it would bring an older record.
     */
    change(changed: (data: Data) => Data) {
      setHeld((last) =>
        last.state.kind === 'ready' && last.queryText === queryText
          ? { ...last, isChanged: true, state: { kind: 'ready', data: changed(last.state.data) } }
          : last,
      );
    },
  };
}
