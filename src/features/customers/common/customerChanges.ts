import type { Id } from '@/core/api/services';
import type { DashboardCustomer } from '@/core/api/types/customers';
import { signal } from '@/core/helpers/signal';
import { loadCustomer } from './loadCustomer';

type CustomerChange =
  /** Told also when the import has been left before its answer came. */
  | { kind: 'added' }
  /** One customer has been loaded anew, as after a note or a message. */
  | { kind: 'loaded'; customer: DashboardCustomer };

export const customerChanged = signal<CustomerChange>();

/** For a change whose page has been left before its answer came, and so doesn't load the customer again. */
export async function refreshInLists(phoneNumber: Id) {
  const found = await loadCustomer(phoneNumber);
  if (found.ok) customerChanged.tell({ kind: 'loaded', customer: found.data.data });
}
