import { useState } from 'react';
import type { Answer } from '@/core/api/http';
import type { LibraryProduct } from '@/core/api/types/catalogue';
import { errorToast } from '@/core/helpers/errorToast';
import type { Page, PagePosition } from '@/core/hooks/pager';
import { usePagedList } from '@/core/hooks/usePagedList';

export type LoadLibraryPage<Query> = (
  query: Query,
  at: PagePosition,
  signal: AbortSignal,
) => Promise<Answer<Page<LibraryProduct>>>;

/** A paged list of library products. Call `reloadList` after a change of the shop's products. */
export function useLibraryList<Query>(query: Query | null, load: LoadLibraryPage<Query>, delayMs = 0) {
  const [round, setRound] = useState(0);
  const list = usePagedList<LibraryProduct, { query: Query; round: number }>({
    query: query === null ? null : { query, round },
    load: (asked, at, signal) => load(asked.query, at, signal),
    idOf: ({ id }) => id,
    delayMs,
    onFailure: () => errorToast(),
  });
  return { list, reloadList: () => setRound((last) => last + 1) };
}
