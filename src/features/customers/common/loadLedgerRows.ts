import * as customerApi from '@/core/api/customerApi';
import type { CustomerRecord } from '@/core/api/types/customers';

/** Loads at least `rowCount` customers, if there are as many. The server may send fewer at a time. */
export async function loadLedgerRows(
  searchText: string,
  offset: number,
  rowCount: number,
  signal?: AbortSignal,
) {
  const results: CustomerRecord[] = [];
  for (;;) {
    const at = { offset: offset + results.length, limit: rowCount - results.length, searchText };
    const answer = await customerApi.customers('GET', undefined, at, signal);
    if (!answer.ok) return answer;
    const { results: received, hasNext } = answer.data;
    results.push(...received);
    // The page without `hasNext` is the last one, even if the server's `count` is higher.
    const count = hasNext ? answer.data.count : offset + results.length;
    if (!hasNext || received.length === 0 || results.length >= rowCount)
      return { ...answer, data: { ...answer.data, results, count } };
  }
}
