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

/** A paged list of library products. */
export const useLibraryList = <Query>(query: Query | null, load: LoadLibraryPage<Query>, delayMs = 0) =>
  usePagedList<LibraryProduct, Query>({
    query,
    load,
    idOf: ({ id }) => id,
    delayMs,
    onFailure: () => errorToast(),
  });
