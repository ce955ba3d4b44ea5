import type { Id } from '@/core/api/services';
import type { DashboardCustomer } from '@/core/api/types/customers';
import { signal } from '@/core/helpers/signal';
import { loadCustomer } from './loadCustomer';

type CustomerChange =
  /** Customers were added or imported. */
  | { kind: 'added' }
  /** One customer was loaded again, for example after a new note or message. */
  | { kind: 'loaded'; customer: DashboardCustomer };

export const customerChanged = signal<CustomerChange>();

/** Loads a changed customer for the lists, when the page that would have done so was closed before the answer. */
export async function refreshInLists(phoneNumber: Id) {
  const found = await loadCustomer(phoneNumber);
  if (found.ok) customerChanged.tell({ kind: 'loaded', customer: found.data.data });
}
