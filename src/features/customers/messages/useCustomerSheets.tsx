import { useState } from 'react';
import type { DashboardCustomer } from '@/core/api/types/customers';
import { CustomerNoteSheet } from './CustomerNoteSheet';
import { SendMessageSheet } from './SendMessageSheet';

type SheetKind = 'note' | 'message' | 'rating';

/**
 * The sheets for a note, a message or a rating request. An open sheet keeps its customer when the page reloads. The
 * lists learn of each change, so only a page with more about the customer passes `handleLoadProcessing`.
 */
export function useCustomerSheets(handleLoadProcessing?: () => void) {
  const [shown, setShown] = useState<{ kind: SheetKind; customer: DashboardCustomer } | null>(null);

  function draw() {
    if (!shown) return null;
    const { kind, customer } = shown;
    const shared = { selectedCustomer: customer, onHide: () => setShown(null), handleLoadProcessing };
    if (kind === 'note') return <CustomerNoteSheet {...shared} isEditNote={!!customer.messageNote} />;
    return <SendMessageSheet {...shared} isRatingPage={kind === 'rating'} />;
  }

  const openSheet = (kind: SheetKind, customer: DashboardCustomer) =>
    setShown((last) => last ?? { kind, customer });
  return { sheet: draw(), openSheet };
}
