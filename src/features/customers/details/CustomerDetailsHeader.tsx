import type { CustomerDetailsRecord } from '@/core/api/types/customers';
import { CustomerSummary } from '../common/CustomerSummary';

interface Props {
  customer: CustomerDetailsRecord;
  onNote: () => void;
  onMessage: () => void;
}

/** The same summary as in the Customers tab, but its name is no link to this page. */
export function CustomerDetailsHeader({ customer, onNote, onMessage }: Props) {
  return <CustomerSummary customer={customer} onNote={onNote} onReadNote={onNote} onMessage={onMessage} />;
}
