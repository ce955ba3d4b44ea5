import { useEffect, useEffectEvent, useState } from 'react';
import type { Answer, Failure } from '@/core/api/http';
import { useIsSeen } from './focus';
import { createPager, emptyList, type Page, type PagedRows, type PagePosition } from './pager';

interface Options<Row, Query> {
  /** What to list. A change starts the list again; null loads nothing. */
  query: Query | null;
  /** Requests a page. Everything that the request depends on has to be in `query`. */
  load: (query: Query, at: PagePosition, signal: AbortSignal) => Promise<Answer<Page<Row>>>;
  idOf: (row: Row) => unknown;
  /** How long a new query waits for the next keystroke. */
  delayMs?: number;
  /**
   * Called if a page fails while the screen is in front, for example to show a toast. The rows stay, and
   * `retry` repeats the request.
   */
  onFailure?: (failure: Failure) => void;
}

/** Loads a list page by page: by offset, by page number or by `next`. */
export function usePagedList<Row, Query = object>(options: Options<Row, Query>) {
  const [list, setList] = useState<PagedRows<Row>>(() => emptyList(options.query !== null));
  const isSeen = useIsSeen();
  const [pager] = useState(() => createPager(setList, list));

  const begin = useEffectEvent(() => {
    const { query, load, idOf, delayMs } = options;
    const onFailure = (failure: Failure) => isSeen() && options.onFailure?.(failure);
    pager.reset(query === null ? null : { load: (at, signal) => load(query, at, signal), idOf, onFailure });
    return setTimeout(pager.reload, delayMs);
  });
  const queryText = JSON.stringify(options.query);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a query is the same when its text is
  useEffect(() => {
    const delay = begin();
    return () => {
      clearTimeout(delay);
      pager.stop();
    };
  }, [pager, queryText]);

  const { reload, refresh, loadMore, retry, changeRows, noteUnlisted } = pager;
  return { ...list, reload, refresh, loadMore, retry, changeRows, noteUnlisted };
}
