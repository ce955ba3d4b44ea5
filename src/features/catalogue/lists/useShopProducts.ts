import { useRef } from 'react';
import { type Answer, NO_ANSWER } from '@/core/api/http';
import type { StoreProduct } from '@/core/api/types/catalogue';
import type { MonolithPage } from '@/core/api/types/pages';
import { useOnAppReturn } from '@/core/hooks/focus';
import { loadRows } from '@/core/hooks/loadRows';
import { tries } from '@/core/hooks/tries';
import { usePagedList } from '@/core/hooks/usePagedList';
import { productLoadRequest } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';
import { useChangedRows } from '../card/useChangedRows';
import { PAGE_SIZE } from '../pageSize';
import { onceSheetsAreClosed } from '../sheetsAndReloads';

interface Query {
  categoryId?: string;
  status?: 'ARCHIVED';
}

interface Options {
  /** How many times the first page is tried. RETRY and further pages are tried once. */
  firstPageTries?: number;
  /** Called if the screen is in front. */
  onFirstPageFailure?: () => void;
}

/** The shop's products of a category, or its archived products. The pages are loaded through the store. */
export function useShopProducts(
  query: Query | null,
  { firstPageTries = 1, onFirstPageFailure }: Options = {},
) {
  const dispatch = useDispatch();
  const isRetry = useRef(false);
  const isFirstPage = useRef(true);

  function loadPage({ categoryId = '', status }: Query, offset: number, limit: number, signal: AbortSignal) {
    return new Promise<Answer<MonolithPage<StoreProduct>>>((resolve) => {
      const take = ({ data }: { data: MonolithPage<StoreProduct> }, commit: () => void) => {
        resolve({ ok: true, status: 200, data });
        if (!signal.aborted) commit();
      };
      const fail = () => resolve(signal.aborted ? { ok: false, failure: { kind: 'cancelled' } } : NO_ANSWER);
      dispatch(
        productLoadRequest(
          categoryId,
          offset,
          limit,
          { type: 'sync', callback: take },
          { type: 'async', callback: fail },
          signal,
          status,
        ),
      );
    });
  }

  const list = usePagedList<StoreProduct, Query>({
    query,
    idOf: ({ id }) => id,
    async load(asked, at, signal) {
      isFirstPage.current = at.offset === 0;
      const times = isFirstPage.current && !isRetry.current ? firstPageTries : 1;
      isRetry.current = false;
      const answer = await loadRows(at, PAGE_SIZE, ({ offset, limit }) =>
        tries(times, () => loadPage(asked, offset, limit, signal)),
      );
      return onceSheetsAreClosed(answer);
    },
    onFailure: () => isFirstPage.current && onFirstPageFailure?.(),
  });

  useOnAppReturn(list.refresh);

  // `changeRows` also repeats a running request, whose answer may be older than the change.
  useChangedRows(list.changeRows);

  function retry() {
    isRetry.current = list.status === 'failed';
    list.retry();
  }

  return { ...list, retry };
}
