import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Answer } from '@/core/api/http';
import type { Page, PagePosition } from './pager';
import { usePagedList } from './usePagedList';

interface Row {
  id: number;
  name?: string;
}
type RowPage = Page<Row>;
interface Asked {
  query: { searchText: string };
  at: PagePosition;
  signal: AbortSignal;
  answer: (answer: Answer<RowPage>) => Promise<void>;
}

const rowsOf = (from: number, to: number): Row[] =>
  Array.from({ length: to - from }, (_, index) => ({ id: from + index }));
const ok = (data: RowPage): Answer<RowPage> => ({ ok: true, status: 200, data });
const noAnswer: Answer<RowPage> = { ok: false, failure: { kind: 'no answer' } };

/** Opens a list. The test answers its requests itself. */
async function openList(searchText = '') {
  const asked: Asked[] = [];
  const onFailure = jest.fn();
  const view = renderHook(
    ({ query }: { query: { searchText: string } | null }) =>
      usePagedList<Row, { searchText: string }>({
        query,
        idOf: (row) => row.id,
        onFailure,
        load: (asking, at, signal) =>
          new Promise((resolve) => {
            asked.push({
              query: asking,
              at,
              signal,
              answer: async (answer) => act(async () => resolve(answer)),
            });
          }),
      }),
    { initialProps: { query: { searchText } } as { query: { searchText: string } | null } },
  );
  const request = async (number: number) => {
    await waitFor(() => expect(asked.length).toBeGreaterThanOrEqual(number));
    return asked[number - 1] as Asked;
  };
  const list = () => view.result.current;
  return { asked, request, list, onFailure, ...view };
}
const ids = (list: { rows: Row[] }) => list.rows.map((row) => row.id);

test('pages by offset follow one another until all rows are there, each once', async () => {
  const { asked, request, list } = await openList();
  expect(list().status).toBe('loading');
  await (await request(1)).answer(ok({ count: 5, results: rowsOf(0, 2) }));

  act(() => {
    list().loadMore();
    list().loadMore();
  });
  expect(list().status).toBe('loadingMore');
  expect(asked).toHaveLength(2);
  // A new row at the top of the server's list has moved row 1 to the second page.
  await (await request(2)).answer(ok({ count: 5, results: rowsOf(1, 4) }));
  expect(ids(list())).toEqual([0, 1, 2, 3]);
  expect(list().isComplete).toBe(true);

  act(() => list().loadMore());
  expect(asked).toHaveLength(2);
});

test('pages by `next` end with the page that names none', async () => {
  const { request, list } = await openList();
  await (await request(1)).answer(ok({ data: rowsOf(0, 2), next: '/orders?page=2' }));
  act(() => list().loadMore());
  expect((await request(2)).at).toEqual({ offset: 2, page: 2, next: '/orders?page=2', rowCount: 2 });
  await (await request(2)).answer(ok({ data: rowsOf(2, 3) }));
  expect(ids(list())).toEqual([0, 1, 2]);
  expect(list().isComplete).toBe(true);
});

test('a failed page keeps the rows, waits for retry and then asks for the same page', async () => {
  const { asked, request, list, onFailure } = await openList();
  await (await request(1)).answer(ok({ count: 4, results: rowsOf(0, 2) }));
  act(() => list().loadMore());
  await (await request(2)).answer(noAnswer);
  expect(list().status).toBe('failed');
  expect(ids(list())).toEqual([0, 1]);
  expect(onFailure).toHaveBeenCalledTimes(1);

  act(() => list().loadMore());
  expect(asked).toHaveLength(2);
  act(() => list().retry());
  expect((await request(3)).at.offset).toBe(2);
  await (await request(3)).answer(ok({ count: 4, results: rowsOf(2, 4) }));
  expect(ids(list())).toEqual([0, 1, 2, 3]);
});

test('a reload replaces the page on its way, whose late answer is dropped', async () => {
  const { request, list } = await openList();
  await (await request(1)).answer(ok({ count: 4, results: rowsOf(0, 2) }));
  act(() => list().loadMore());
  act(() => void list().reload());
  expect(list().status).toBe('refreshing');
  expect((await request(2)).signal.aborted).toBe(true);
  await (await request(3)).answer(ok({ count: 4, results: rowsOf(10, 12) }));
  await (await request(2)).answer(ok({ count: 4, results: rowsOf(2, 4) }));
  expect(ids(list())).toEqual([10, 11]);
});

test('a new query empties the list, and only its own answer is shown', async () => {
  const { request, list, rerender, unmount } = await openList('rice');
  const rice = await request(1);
  rerender({ query: { searchText: 'oil' } });
  const oil = await request(2);
  expect(oil.query).toEqual({ searchText: 'oil' });
  await oil.answer(ok({ count: 1, results: [{ id: 7 }] }));
  await rice.answer(ok({ count: 1, results: [{ id: 3 }] }));
  expect(ids(list())).toEqual([7]);

  rerender({ query: null });
  expect(list()).toMatchObject({ rows: [], status: 'ready' });
  rerender({ query: { searchText: 'dal' } });
  const dal = await request(3);
  unmount();
  expect(dal.signal.aborted).toBe(true);
});

test('after rows were removed, the next page begins where the server now has it', async () => {
  const { request, list } = await openList();
  await (await request(1)).answer(ok({ count: 30, results: rowsOf(0, 20) }));
  act(() => list().loadMore());
  act(() => list().changeRows((rows) => rows.filter((row) => row.id > 1)));
  expect(list().count).toBe(28);
  expect((await request(2)).signal.aborted).toBe(true);
  expect((await request(3)).at.offset).toBe(18);
});
