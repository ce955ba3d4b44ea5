import { useState } from 'react';
import * as customerApi from '@/core/api/customerApi';
import type { CustomerRecord } from '@/core/api/types/customers';
import { errorToast } from '@/core/helpers/errorToast';
import { useSignal } from '@/core/helpers/signal';
import { useOnReturn } from '@/core/hooks/focus';
import { usePagedList } from '@/core/hooks/usePagedList';
import { useNavigator } from '@/core/navigation/routes';
import { customerChanged } from './customerChanges';

const PAGE_SIZE = 20;

/** Loads at least `rowCount` customers, if there are as many. The server may send fewer at a time. */
async function loadRows(searchText: string, offset: number, rowCount: number, signal: AbortSignal) {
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

/** The customers of the ledger and their search. The list reloads each time the retailer returns to the screen. */
export function useLedger(searchDelayMs: number) {
  const navigator = useNavigator();
  const [{ delayMs, ...query }, setAsked] = useState({ searchText: '', imports: 0, delayMs: 0 });
  const list = usePagedList<CustomerRecord, typeof query>({
    query,
    delayMs,
    load: ({ searchText }, { offset, rowCount }, signal) =>
      loadRows(searchText, offset, offset > 0 ? PAGE_SIZE : Math.max(PAGE_SIZE, rowCount), signal),
    idOf: ({ id }) => id,
    onFailure: () => errorToast(),
  });
  useOnReturn(list.reload);
  useSignal(customerChanged, ({ kind }) => {
    if (kind !== 'added') return;
    // An import may finish after the retailer has returned from the import screen.
    if (navigator.isFocused()) list.reload();
    // The retailer comes back to see the new customers, so the list begins at its top.
    else setAsked((last) => ({ ...last, imports: last.imports + 1, delayMs: 0 }));
  });

  const search = (searchText: string) =>
    setAsked((last) => ({ ...last, searchText, delayMs: searchDelayMs }));
  return { list, searchText: query.searchText, search };
}
