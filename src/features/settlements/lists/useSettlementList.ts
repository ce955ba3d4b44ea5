import { useState } from 'react';
import type { Answer } from '@/core/api/http';
import type { SOAPage } from '@/core/api/types/pages';
import { useCatchUp } from '@/core/hooks/focus';
import { loadShown } from '@/core/hooks/pager';
import { usePagedList } from '@/core/hooks/usePagedList';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, screenNames } from '@/core/services/eventNames';

interface Options<Page extends SOAPage<unknown>, Query> {
  query: Query | null;
  load: (next: string | null, query: Query, signal: AbortSignal) => Promise<Answer<Page>>;
  idOf: (row: Page['data'][number]) => number;
  onFirstPage: (page: Page) => void;
}

/** A paged list and the totals that the server sends with each page. `totals` is null until the first page is there. */
export function useSettlementList<Page extends SOAPage<unknown>, Query>(options: Options<Page, Query>) {
  const { query, load, idOf, onFirstPage } = options;
  const [last, setLast] = useState<{ queryText: string; page: Page } | null>(null);
  const pages = usePagedList<Page['data'][number], Query>({
    query,
    idOf,
    load: (asked, at, signal) =>
      loadShown(at, async ({ next }) => {
        const answer = await load(next, asked, signal);
        if (answer.ok && !signal.aborted) {
          setLast({ queryText: JSON.stringify(asked), page: answer.data });
          if (!next) onFirstPage(answer.data);
        }
        return answer;
      }),
  });
  // The amounts may have been paid out meanwhile.
  useCatchUp(() => {
    if (last) void pages.refresh();
  });
  const [isRetrying, setIsRetrying] = useState(false);
  const list = {
    ...pages,
    // After a failed pull, the retry shows its spinner where the error block was, as for a failed next page.
    status: isRetrying && pages.status === 'refreshing' ? ('loadingMore' as const) : pages.status,
    retry() {
      setIsRetrying(true);
      pages.retry();
    },
    reload() {
      setIsRetrying(false);
      void pages.reload();
    },
  };
  return { list, totals: last?.queryText === JSON.stringify(query) ? last.page : null };
}

export function trackTabLoaded(
  tab: 'Pending' | 'Settled',
  amount?: number | null,
  orderCount?: number | null,
) {
  logButtonClick({
    BUTTON: buttonNames.PAYMENTS_AND_SETTLEMENTS,
    Page: screenNames.PAYMENT_AND_SETTLEMENT,
    tab,
    totalSettledAmount: amount,
    totalOrder: orderCount,
  });
}
