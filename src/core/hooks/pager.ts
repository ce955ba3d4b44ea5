import type { Answer, Failure } from '@/core/api/http';
import type { MonolithPage, SOAPage } from '@/core/api/types/pages';
import { tries } from './tries';

/** The start of a page. Each service uses one of these three ways of paging. */
export interface PagePosition {
  offset: number;
  /** The first page is 1. */
  page: number;
  /** The path that the previous answer gave for this page; null for the first page. */
  next: string | null;
  /** How many rows the list shows. A reload that fetches as many keeps its scroll position. */
  rowCount: number;
}

export type Page<Row> = MonolithPage<Row> | SOAPage<Row>;
export type LoadPage<Row> = (at: PagePosition, signal: AbortSignal) => Promise<Answer<Page<Row>>>;

export interface PagedRows<Row> {
  rows: Row[];
  /**
   * `loading`: the first page, with no rows yet. `refreshing`: the first page again, while the old rows show.
   * `loadingMore`: a further page. `failed`: the last request failed; the rows stay, and `retry` repeats it.
   */
  status: 'loading' | 'refreshing' | 'loadingMore' | 'ready' | 'failed';
  /** The total number of rows, if the service sends it. */
  count: number | null;
  /** Whether the last page has loaded. */
  isComplete: boolean;
}

export interface PagedSource<Row> {
  load: LoadPage<Row>;
  idOf: (row: Row) => unknown;
  onFailure?: (failure: Failure) => void;
}

type PageStart = Omit<PagePosition, 'rowCount'>;

const START: PageStart = { offset: 0, page: 1, next: null };

/**
 * How many times a reload tries each further page. One lost answer would make it begin anew, and on a poor line a long
 * list would never load again.
 */
const RELOAD_TRIES = 3;

/** The rows of a page, where the next page begins, and whether there is none. */
function readPage<Row>(page: Page<Row>, { offset, page: number }: PageStart) {
  const byOffset = 'results' in page;
  const rows = (byOffset ? page.results : page.data) ?? [];
  const following = { offset: offset + rows.length, page: number + 1, next: page.next || null };
  const isComplete = byOffset ? rows.length === 0 || following.offset >= (page.count ?? 0) : !following.next;
  return { rows, following, isComplete };
}

/**
 * Loads the next page of a list with `load`. A reload goes on until it has as many rows as the list shows: a shorter
 * list would jump to its end, and bring other rows under the finger.
 */
export async function loadShown<Loaded extends Page<unknown>>(
  { rowCount, ...start }: PagePosition,
  load: (at: PageStart) => Promise<Answer<Loaded>>,
): Promise<Answer<Loaded>> {
  const rows: unknown[] = [];
  let at = start;
  while (true) {
    const answer = await tries(rows.length > 0 ? RELOAD_TRIES : 1, () => load(at));
    if (!answer.ok) return answer;
    const page = readPage(answer.data, at);
    rows.push(...page.rows);
    at = page.following;
    if (!page.isComplete && page.rows.length > 0 && at.offset < rowCount) continue;
    const field = 'results' in answer.data ? 'results' : 'data';
    return { ...answer, data: { ...answer.data, [field]: rows } };
  }
}

/** A list without rows, before its first page loads. Without a source there is nothing to load. */
export const emptyList = (hasSource: boolean): PagedRows<never> => ({
  rows: [],
  status: hasSource ? 'loading' : 'ready',
  count: null,
  isComplete: !hasSource,
});

/**
 * Loads the pages of a list, one request at a time, and shows each row once. `show` is called at every change of
 * `list`, which is what the page shows at first.
 */
export function createPager<Row>(show: (list: PagedRows<Row>) => void, list: PagedRows<Row>) {
  let source: PagedSource<Row> | null = null;
  let position = START;
  let running: { request: AbortController; isFirstPage: boolean } | null = null;
  let failedFirstPage = false;

  function update(change: Partial<PagedRows<Row>>) {
    const parts = Object.keys(change) as (keyof typeof change)[];
    // A slow phone would render the page again for nothing.
    if (parts.every((part) => change[part] === list[part])) return;
    list = { ...list, ...change };
    show(list);
  }

  async function ask(isFirstPage: boolean, isUnasked = false) {
    if (!source) return;
    const { load, idOf, onFailure } = source;
    running?.request.abort();
    const mine = { request: new AbortController(), isFirstPage };
    running = mine;
    const { status } = list;
    const busy = list.rows.length > 0 ? 'refreshing' : 'loading';
    // Nobody has asked for it, so RETRY stays in reach until the rows are there.
    const isQuiet = isUnasked && status === 'failed' && list.rows.length === 0;
    if (!isQuiet) update({ status: isFirstPage ? busy : 'loadingMore' });

    const at = isFirstPage ? START : position;
    const rowCount = list.rows.length;
    let failure: Failure = { kind: 'no answer' };
    try {
      const answer = await load({ ...at, rowCount }, mine.request.signal);
      if (running !== mine) return;
      running = null;
      if (answer.ok) return add(answer.data, at, idOf);
      failure = answer.failure;
    } catch {
      // An unreadable answer counts as a failure, or the spinner would turn for ever.
      if (mine.request.signal.aborted) return;
      running = null;
    }
    // The list learns only from new rows that its end is still in sight, and then loads the next page. If that had failed
    // before, RETRY comes back.
    if (isUnasked && list.rows.length > 0)
      return update(status === 'failed' ? { status } : { status: 'ready', rows: [...list.rows] });
    failedFirstPage = isFirstPage;
    update({ status: 'failed' });
    if (failure.kind !== 'cancelled') onFailure?.(failure);
  }

  function add(page: Page<Row>, at: typeof position, idOf: PagedSource<Row>['idOf']) {
    const { rows: received, following, isComplete } = readPage(page, at);
    position = following;
    const count = 'count' in page ? page.count : null;

    // Rows may move between pages while the retailer scrolls. A row that comes again keeps its place.
    const shown = at === START ? [] : list.rows;
    const rows = new Map([...shown, ...received].map((row) => [idOf(row) ?? row, row]));
    update({ rows: [...rows.values()], status: 'ready', count, isComplete });
  }

  return {
    /** Clears the rows. The next `reload` uses the new source; null means there is nothing to load. */
    reset(newSource: PagedSource<Row> | null) {
      source = newSource;
      position = START;
      const { rows } = list;
      update({ ...emptyList(source !== null), ...(rows.length === 0 && { rows }) });
    },
    /** Cancels the running request. */
    stop() {
      running?.request.abort();
      running = null;
    },
    /** Loads the first page again and cancels any running request. */
    reload: () => ask(true),
    /** Like `reload`, but nobody has asked for it, so a failure isn't told if there are rows to show. */
    refresh: () => ask(true, true),
    /** Loads the next page. Does nothing while a request runs, after a failure, or at the end. */
    loadMore: () => {
      if (list.status === 'ready' && !list.isComplete) void ask(false);
    },
    /** Repeats the request that failed. */
    retry: () => {
      if (list.status === 'failed') void ask(failedFirstPage);
    },
    /**
     * To be called when a row is no longer in the server's list but stays on the screen: the next page then
     * starts one row earlier.
     */
    noteUnlisted() {
      position = { ...position, offset: Math.max(0, position.offset - 1) };
      if (running) void ask(running.isFirstPage);
    },
    /** Changes the rows without a request, for example after a row was deleted. */
    changeRows(change: (rows: Row[]) => Row[]) {
      const rows = change(list.rows);
      const added = rows.length - list.rows.length;
      position = { ...position, offset: Math.max(0, position.offset + added) };
      update({ rows, count: list.count === null ? null : list.count + added });
      // The running request was for an offset of before the change, so it is repeated.
      if (running) void ask(running.isFirstPage);
    },
  };
}
