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
  // Without `hasNext` the list ends here, whatever the count says.
  return { ...answer, data: { ...answer.data, count: offset + answer.data.results.length } };
}

/** The ledger's customers with their search. It begins anew each time the retailer comes back to it. */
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
  // An import may end after the retailer has come back from it.
  useSignal(customerChanged, ({ kind }) => kind === 'added' && navigator.isFocused() && list.reload());
  useOnReturn(() => setAsked((last) => ({ ...last, visit: last.visit + 1, delayMs: 0 })));

  const search = (searchText: string) =>
    setAsked((last) => ({ ...last, searchText, delayMs: searchDelayMs }));
  return { list, searchText: query.searchText, search };
}
