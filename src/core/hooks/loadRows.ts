import type { Answer } from '@/core/api/http';
import type { Page, PagePosition } from './pager';
import { tries } from './tries';

const MOST_AT_ONCE = 100;
/**
 * How many times a reload tries each further page. One lost answer would make it begin anew, and on a poor line a long
 * list would never load again.
 */
export const RELOAD_TRIES = 3;

/** The position of a page, for servers that count rows and for those that count pages. */
interface PageRequest {
  offset: number;
  limit: number;
  /** The first page is 1. */
  page: number;
}

const rowsOf = <Row>(page: Page<Row>) => ('results' in page ? page.results : page.data) ?? [];

/**
 * Loads the next page of a list. A reload loads as many rows as the list shows, a hundred with each request: a shorter
 * list would jump to its end, and bring other rows under the finger.
 */
export async function loadRows<Loaded extends Page<unknown>>(
  { offset, rowCount }: Pick<PagePosition, 'offset' | 'rowCount'>,
  pageSize: number,
  load: (at: PageRequest) => Promise<Answer<Loaded>>,
): Promise<Answer<Loaded>> {
  if (offset > 0) return load({ offset, limit: pageSize, page: Math.floor(offset / pageSize) + 1 });

  const shownPages = Math.max(Math.ceil(rowCount / pageSize), 1);
  const limit = Math.min(shownPages * pageSize, MOST_AT_ONCE);
  let answer = await load({ offset, limit, page: 1 });
  for (let page = 2; answer.ok; page += 1) {
    const rows = rowsOf(answer.data);
    const isLast = rows.length < limit * (page - 1);
    if (isLast || rows.length >= rowCount) break;
    const at = { offset: rows.length, limit, page };
    const next = await tries(RELOAD_TRIES, () => load(at));
    const field = 'results' in answer.data ? 'results' : 'data';
    answer = next.ok ? { ...next, data: { ...next.data, [field]: [...rows, ...rowsOf(next.data)] } } : next;
  }
  return answer;
}
