import type { Id } from '@/core/api/services';
import type { DashboardCustomer } from '@/core/api/types/customers';
import { signal } from '@/core/helpers/signal';
import { watchSession } from '@/core/session/watchSession';
import { loadCustomer } from './loadCustomer';

type CustomerChange =
  /** Customers were added or imported. */
  | { kind: 'added' }
  /** One customer has a new note, or was loaded again. */
  | { kind: 'changed'; customer: Partial<DashboardCustomer> };

export const customerChanged = signal<CustomerChange>();

/** Loads a changed customer again, so that only their row changes in the lists. */
export async function refreshInLists(phoneNumber: Id) {
  const { isSameShop } = watchSession();
  const found = await loadCustomer(phoneNumber);
  if (found.ok && isSameShop()) customerChanged.tell({ kind: 'changed', customer: found.data.data });
}
