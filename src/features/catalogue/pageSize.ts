import type { PagePosition } from '@/core/hooks/pager';

/** The page size of all product lists in the catalogue. */
export const PAGE_SIZE = 20;
const MOST_AT_ONCE = 100;

/**
 * The next page of a list, for servers that count rows and for those that count pages. A reload asks for as many rows
 * as the list shows, so that it keeps its scroll position.
 */
export function pageAt({ offset, rowCount }: Pick<PagePosition, 'offset' | 'rowCount'>) {
  const shownPages = Math.ceil(rowCount / PAGE_SIZE);
  const limit = offset > 0 ? PAGE_SIZE : Math.min(Math.max(shownPages, 1) * PAGE_SIZE, MOST_AT_ONCE);
  return { offset, limit, page: Math.floor(offset / PAGE_SIZE) + 1 };
}
