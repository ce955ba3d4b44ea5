import * as customerApi from '@/core/api/customerApi';
import type { NewCustomer } from '@/core/api/types/customers';

/** An import may hold thousands, and the retailer waits. */
const PAGE_SIZE = 500;

/** Whether all of these are customers of the shop. Where the ledger can't be read to its end, they may not be. */
export async function areInLedger(people: NewCustomer[]): Promise<boolean> {
  const missing = new Set(people.map(({ phoneNumber }) => phoneNumber));
  let offset = 0;
  for (;;) {
    const answer = await customerApi.customers('GET', undefined, { offset, limit: PAGE_SIZE });
    if (!answer.ok) return false;
    const { results, count, hasNext } = answer.data;
    for (const { phoneNumber } of results) missing.delete(String(phoneNumber));
    offset += results.length;
    if (missing.size === 0) return true;
    if (!hasNext || results.length === 0 || offset >= count) return false;
  }
}
