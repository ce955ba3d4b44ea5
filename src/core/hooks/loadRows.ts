import type { Answer } from '@/core/api/http';
import { loadShown, type Page, type PagePosition } from './pager';

const MOST_AT_ONCE = 100;

/** Like `loadShown`, for servers that take a limit: a reload asks for up to a hundred rows at once. */
export function loadRows<Loaded extends Page<unknown>>(
  { offset, rowCount }: Pick<PagePosition, 'offset' | 'rowCount'>,
  pageSize: number,
  load: (at: { offset: number; limit: number; page: number }) => Promise<Answer<Loaded>>,
): Promise<Answer<Loaded>> {
  const shownPages = Math.max(Math.ceil(rowCount / pageSize), 1);
  const limit = offset > 0 ? pageSize : Math.min(shownPages * pageSize, MOST_AT_ONCE);
  const start = { offset, page: Math.floor(offset / limit) + 1, next: null, rowCount };
  return loadShown(start, (at) => load({ ...at, limit }));
}
