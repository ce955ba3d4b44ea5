import { useState } from 'react';
import * as customerApi from '@/core/api/customerApi';
import type { CustomerRecord } from '@/core/api/types/customers';
import { errorToast } from '@/core/helpers/errorToast';
import { useSignal } from '@/core/helpers/signal';
import { useOnReturn } from '@/core/hooks/focus';
import type { PagePosition } from '@/core/hooks/pager';
import { usePagedList } from '@/core/hooks/usePagedList';
import { useNavigator } from '@/core/navigation/routes';
import { customerChanged } from './customerChanges';

const PAGE_SIZE = 20;

async function loadPage(
  { searchText }: { searchText: string },
  { offset }: PagePosition,
  signal: AbortSignal,
) {
  const answer = await customerApi.customers(
    'GET',
    undefined,
    { offset, limit: PAGE_SIZE, searchText },
    signal,
  );
  if (!answer.ok || answer.data.hasNext) return answer;
  // The page without `hasNext` is the last one, even if the server's `count` is higher.
  return { ...answer, data: { ...answer.data, count: offset + answer.data.results.length } };
}

/** The customers of the ledger and their search. The list reloads each time the retailer returns to the screen. */
export function useLedger(searchDelayMs: number) {
  const navigator = useNavigator();
  const [{ delayMs, ...query }, setAsked] = useState({ searchText: '', visit: 0, delayMs: 0 });
  const list = usePagedList<CustomerRecord, typeof query>({
    query,
    delayMs,
    load: loadPage,
    idOf: ({ id }) => id,
    onFailure: () => errorToast(),
  });
  // An import may finish after the retailer has returned from the import screen.
  useSignal(customerChanged, ({ kind }) => kind === 'added' && navigator.isFocused() && list.reload());
  useOnReturn(() => setAsked((last) => ({ ...last, visit: last.visit + 1, delayMs: 0 })));

  const search = (searchText: string) =>
    setAsked((last) => ({ ...last, searchText, delayMs: searchDelayMs }));
  return { list, searchText: query.searchText, search };
}
