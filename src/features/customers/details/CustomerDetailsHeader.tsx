import type { CustomerDetailsRecord } from '@/core/api/types/customers';
import { CustomerSummary } from '../common/CustomerSummary';

interface Props {
  customer: CustomerDetailsRecord;
  onNote: () => void;
  onMessage: () => void;
}

/** The customer's row of the tab, which leads nowhere here. */
export function CustomerDetailsHeader({ customer, onNote, onMessage }: Props) {
  return <CustomerSummary customer={customer} onNote={onNote} onReadNote={onNote} onMessage={onMessage} />;
}
