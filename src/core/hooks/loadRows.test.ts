import { NO_ANSWER } from '@/core/api/http';
import { loadRows } from './loadRows';

const listed = Array.from({ length: 250 }, (_, row) => row);

test.each([
  ['the first page', { offset: 0, rowCount: 0 }, 20, 1],
  ['a further page', { offset: 40, rowCount: 40 }, 60, 1],
  ['a reload of a short list', { offset: 0, rowCount: 55 }, 60, 1],
  ['a reload of a long list', { offset: 0, rowCount: 120 }, 200, 2],
  ['a reload of the whole list', { offset: 0, rowCount: 250 }, 250, 3],
  ['a reload of a list that has become shorter', { offset: 0, rowCount: 400 }, 250, 3],
])('%s brings the rows that it should', async (_, at, end, requests) => {
  for (const byPage of [false, true]) {
    const load = jest.fn(async ({ offset, limit, page }) => {
      const start = byPage ? (page - 1) * limit : offset;
      const rows = listed.slice(start, start + limit);
      const next = start + limit < listed.length ? 'the next page' : null;
      const data = byPage ? { data: rows, next } : { results: rows, count: listed.length };
      return { ok: true, status: 200, data } as const;
    });
    const answer = await loadRows(at, 20, load);
    const rows = listed.slice(at.offset, end);
    expect(answer).toMatchObject({ ok: true, data: byPage ? { data: rows } : { results: rows } });
    expect(load).toHaveBeenCalledTimes(requests);
  }
});

test('a reload doesn’t begin anew when the answer with a further page gets lost', async () => {
  const asked: number[] = [];
  const answer = await loadRows({ offset: 0, rowCount: 250 }, 20, async ({ offset, limit }) => {
    asked.push(offset);
    if (asked.length === 2) return NO_ANSWER;
    const data = { results: listed.slice(offset, offset + limit), count: listed.length };
    return { ok: true, status: 200, data };
  });
  expect(answer).toMatchObject({ ok: true, data: { results: listed } });
  expect(asked).toEqual([0, 100, 100, 200]);
});
