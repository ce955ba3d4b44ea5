import { createPager } from './pager';

test('a loader that throws is a failed page: the rows stay, and a retry asks for that page again', async () => {
  const page = (id: number) => ({ ok: true, status: 200, data: { count: 2, results: [id] } });
  const load = jest
    .fn()
    .mockResolvedValueOnce(page(1))
    .mockRejectedValueOnce(new TypeError())
    .mockResolvedValueOnce(page(2));
  const [show, onFailure] = [jest.fn(), jest.fn()];
  const pager = createPager<number>(show);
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
