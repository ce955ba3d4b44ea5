import { createPager, emptyList, loadShown } from './pager';

test('a loader that throws is a failed page: the rows stay, and a retry asks for that page again', async () => {
  const page = (id: number) => ({ ok: true, status: 200, data: { count: 2, results: [id] } });
  const load = jest
    .fn()
    .mockResolvedValueOnce(page(1))
    .mockRejectedValueOnce(new TypeError())
    .mockResolvedValueOnce(page(2));
  const [show, onFailure] = [jest.fn(), jest.fn()];
  const pager = createPager<number>(show, emptyList(true));
  pager.reset({ load, idOf: (id) => id, onFailure });

  await pager.reload();
  pager.loadMore();
  await new Promise(setImmediate);
  expect(show.mock.lastCall[0]).toMatchObject({ status: 'failed', rows: [1] });
  expect(onFailure.mock.calls).toEqual([[{ kind: 'no answer' }]]);

  pager.retry();
  await new Promise(setImmediate);
  expect(show.mock.lastCall[0]).toMatchObject({ status: 'ready', rows: [1, 2] });
});

test('a row that the server no longer lists stays, and the next page skips none for it', async () => {
  let listed = [1, 2, 3, 4];
  const show = jest.fn();
  const pager = createPager<number>(show, emptyList(true));
  pager.reset({
    load: async ({ offset }) => ({
      ok: true,
      status: 200,
      data: { count: listed.length, results: listed.slice(offset, offset + 2) },
    }),
    idOf: (id) => id,
  });

  await pager.reload();
  listed = [2, 3, 4];
  pager.noteUnlisted();
  pager.loadMore();
  await new Promise(setImmediate);
  expect(show.mock.lastCall[0]).toMatchObject({ rows: [1, 2, 3, 4], isComplete: true });
});

test('a refresh that fails leaves the list as it is and tells nothing', async () => {
  const load = jest.fn().mockResolvedValueOnce({ ok: true, status: 200, data: { count: 2, results: [1] } });
  const [show, onFailure] = [jest.fn(), jest.fn()];
  const pager = createPager<number>(show, emptyList(true));
  pager.reset({ load: load.mockRejectedValue(new TypeError()), idOf: (id) => id, onFailure });
  await pager.reload();
  await pager.refresh();
  expect(show.mock.lastCall[0]).toMatchObject({ status: 'ready', rows: [1], isComplete: false });
  expect(onFailure).not.toHaveBeenCalled();

  pager.loadMore();
  await new Promise(setImmediate);
  await pager.refresh();
  expect(show.mock.lastCall[0]).toMatchObject({ status: 'failed', rows: [1] });
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('RETRY stays while an empty list that has failed loads without being asked', async () => {
  const answer = { ok: true, status: 200, data: { count: 1, results: [1] } };
  const load = jest.fn().mockRejectedValueOnce(new TypeError()).mockResolvedValueOnce(answer);
  const show = jest.fn();
  const pager = createPager<number>(show, emptyList(true));
  pager.reset({ load, idOf: (id) => id });
  await pager.reload();
  show.mockClear();
  await pager.refresh();
  expect(show.mock.calls).toMatchObject([[{ status: 'ready', rows: [1] }]]);
});

test.each([
  [1, [1], ['1']],
  [2, [1, 2], ['1', '2']],
  [9, [1, 2], ['1', '2', '3']],
])('a reload of %i rows by `next` ends with them, or with an empty page', async (rowCount, rows, pages) => {
  const load = jest.fn(async (page: string) => {
    // The third page is empty and names itself as the next one.
    const data =
      page === '3' ? { data: [], next: page } : { data: [Number(page)], next: `${Number(page) + 1}` };
    return { ok: true, status: 200, data } as const;
  });
  const at = { offset: 0, page: 1, next: null, rowCount };
  expect(await loadShown(at, ({ next }) => load(next ?? '1'))).toMatchObject({
    ok: true,
    data: { data: rows },
  });
  expect(load.mock.calls.flat()).toEqual(pages);
});
