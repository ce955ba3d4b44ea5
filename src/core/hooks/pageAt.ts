import type { PagePosition } from './pager';

const MOST_AT_ONCE = 100;

/**
 * The next page of a list, for servers that count rows and for those that count pages. A reload asks for as many rows
 * as the list shows, so that it keeps its scroll position.
 */
export function pageAt({ offset, rowCount }: Pick<PagePosition, 'offset' | 'rowCount'>, pageSize: number) {
  const shownPages = Math.ceil(rowCount / pageSize);
  const limit = offset > 0 ? pageSize : Math.min(Math.max(shownPages, 1) * pageSize, MOST_AT_ONCE);
  return { offset, limit, page: Math.floor(offset / pageSize) + 1 };
}
