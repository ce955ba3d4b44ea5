import type { Answer, Failure } from '@/core/api/http';
import type { MonolithPage, SOAPage } from '@/core/api/types/pages';

/** Where a page begins. A request uses the one of the three that its service pages by. */
export interface PagePosition {
  offset: number;
  /** Counted from 1. */
  page: number;
  /** The path that the page before has named; null for the first page. */
  next: string | null;
}

export type Page<Row> = MonolithPage<Row> | SOAPage<Row>;
export type LoadPage<Row> = (at: PagePosition, signal: AbortSignal) => Promise<Answer<Page<Row>>>;

export interface PagedRows<Row> {
  rows: Row[];
  /**
   * `loading`: the first page, with nothing to show yet. `refreshing`: the first page again, over the rows.
   * `loadingMore`: a further page. `failed`: the last of these failed; the rows stay and `retry` asks again.
   */
  status: 'loading' | 'refreshing' | 'loadingMore' | 'ready' | 'failed';
  /** How many rows there are in all, where the service says so. */
  count: number | null;
  /** True when there is no further page. */
  isComplete: boolean;
}

export interface PagedSource<Row> {
  load: LoadPage<Row>;
  idOf: (row: Row) => unknown;
  onFailure?: (failure: Failure) => void;
}

const START: PagePosition = { offset: 0, page: 1, next: null };

/** The pages of one list: one request at a time, each row once. `show` hears every change. */
export function createPager<Row>(show: (list: PagedRows<Row>) => void) {
  let list: PagedRows<Row> = { rows: [], status: 'ready', count: null, isComplete: true };
  let source: PagedSource<Row> | null = null;
  let position = START;
  let running: { request: AbortController; isFirstPage: boolean } | null = null;
  let failedFirstPage = false;

  function update(change: Partial<PagedRows<Row>>) {
    list = { ...list, ...change };
    show(list);
  }

  async function ask(isFirstPage: boolean) {
    if (!source) return;
    const { load, idOf, onFailure } = source;
    running?.request.abort();
    const mine = { request: new AbortController(), isFirstPage };
    running = mine;
    const busy = list.rows.length > 0 ? 'refreshing' : 'loading';
    update({ status: isFirstPage ? busy : 'loadingMore' });

    const at = isFirstPage ? START : position;
    let failure: Failure = { kind: 'no answer' };
    try {
      const answer = await load(at, mine.request.signal);
      if (running !== mine) return;
      running = null;
      if (answer.ok) return add(answer.data, at, idOf);
      failure = answer.failure;
    } catch {
      // A page that cannot be read is one that did not come: the retailer gets RETRY, and no spinner for ever.
      if (mine.request.signal.aborted) return;
      running = null;
    }
    failedFirstPage = isFirstPage;
    update({ status: 'failed' });
    if (failure.kind !== 'cancelled') onFailure?.(failure);
  }

  function add(page: Page<Row>, at: PagePosition, idOf: PagedSource<Row>['idOf']) {
    const byOffset = 'results' in page;
    const received = (byOffset ? page.results : page.data) ?? [];
    const next = page.next || null;
    position = { offset: at.offset + received.length, page: at.page + 1, next };
    const count = 'count' in page ? page.count : null;
    const isComplete = byOffset ? received.length === 0 || position.offset >= (count ?? 0) : !next;

    // Rows move between pages while the retailer scrolls: a row that comes again keeps its place.
    const shown = at === START ? [] : list.rows;
    const rows = new Map([...shown, ...received].map((row) => [idOf(row) ?? row, row]));
    update({ rows: [...rows.values()], status: 'ready', count, isComplete });
  }

  return {
    /** Forgets the rows. The next `reload` asks the new source; without one there is nothing to ask. */
    reset(newSource: PagedSource<Row> | null) {
      source = newSource;
      position = START;
      update({ rows: [], status: source ? 'loading' : 'ready', count: null, isComplete: !source });
    },
    /** Ends whatever is on its way. */
    stop() {
      running?.request.abort();
      running = null;
    },
    /** Asks for the first page again, in place of whatever is on its way. */
    reload: () => ask(true),
    /** For the end of the list. Does nothing while a page is on its way, after a failure, and at the end. */
    loadMore: () => {
      if (list.status === 'ready' && !list.isComplete) ask(false);
    },
    /** Asks again for the page that failed. */
    retry: () => {
      if (list.status === 'failed') ask(failedFirstPage);
    },
    /** The server no longer lists a row that stays on show, so the next page begins one earlier. */
    noteUnlisted() {
      position = { ...position, offset: Math.max(0, position.offset - 1) };
      if (running) ask(running.isFirstPage);
    },
    /** Changes rows on the phone, as after an answer that removed or replaced one. */
    changeRows(change: (rows: Row[]) => Row[]) {
      const rows = change(list.rows);
      const added = rows.length - list.rows.length;
      position = { ...position, offset: Math.max(0, position.offset + added) };
      update({ rows, count: list.count === null ? null : list.count + added });
      // The page on its way was counted from the rows as they were.
      if (running) ask(running.isFirstPage);
    },
  };
}
