import { useEffect, useEffectEvent } from 'react';
import type { DashboardCustomer } from '@/core/api/types/customers';

type CustomerChange =
  /** Told also when the import has been left before its answer came. */
  | { kind: 'added' }
  /** A customer's page has loaded them anew, as after a note or a message. */
  | { kind: 'loaded'; customer: DashboardCustomer };

const listeners = new Set<(change: CustomerChange) => void>();

/** Tells the lists that stand below the page. */
export function noteCustomerChange(change: CustomerChange) {
  for (const hear of listeners) hear(change);
}

export function useOnCustomerChange(action: (change: CustomerChange) => void) {
  const hear = useEffectEvent(action);
  useEffect(() => {
    const listener = (change: CustomerChange) => hear(change);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);
}
