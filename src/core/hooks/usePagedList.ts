import { useEffect, useEffectEvent, useState } from 'react';
import type { Answer, Failure } from '@/core/api/http';
import { createPager, type Page, type PagedRows, type PagePosition } from './pager';

interface Options<Row, Query> {
  /** What is asked for. When it changes, the list begins anew; null asks for nothing. */
  query: Query | null;
  /** Asks for one page. Whatever the request depends on belongs into `query`. */
  load: (query: Query, at: PagePosition, signal: AbortSignal) => Promise<Answer<Page<Row>>>;
  /** The server's id of a row. */
  idOf: (row: Row) => unknown;
  /** How long a new query waits for the next keystroke. */
  delayMs?: number;
  /** Hears of every page that failed, as for a toast; the rows stay, and `retry` asks again. */
  onFailure?: (failure: Failure) => void;
}

/** A list that arrives in pages: by offset, by page number or by `next`. */
export function usePagedList<Row, Query = object>(options: Options<Row, Query>) {
  const [list, setList] = useState<PagedRows<Row>>({
    rows: [],
    status: options.query === null ? 'ready' : 'loading',
    count: null,
    isComplete: false,
  });
  const [pager] = useState(() => createPager<Row>(setList));

  const begin = useEffectEvent(() => {
    const { query, load, idOf, onFailure, delayMs } = options;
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

  const { reload, loadMore, retry, changeRows, noteUnlisted } = pager;
  return { ...list, reload, loadMore, retry, changeRows, noteUnlisted };
}
