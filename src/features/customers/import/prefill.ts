import type { NewCustomer } from '@/core/api/types/customers';

export const PHONE_DIGITS = 10;

/** What the retailer has searched for in vain begins the new customer: as the number if it is one, else as the name. */
export function prefill(searchText: string): NewCustomer {
  const digits = searchText.replace(/[\s-]/g, '').replace(/^\+91/, '');
  const isNumber = /^\d+$/.test(digits) && Number(digits) !== 0;
  return isNumber
    ? { name: '', phoneNumber: digits.slice(-PHONE_DIGITS) }
    : { name: searchText, phoneNumber: '' };
}
