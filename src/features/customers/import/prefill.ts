import type { NewCustomer } from '@/core/api/types/customers';
import { PHONE_DIGITS, phoneDigits } from '@/core/helpers/phoneDigits';

/** What the retailer has searched for in vain begins the new customer: as the number if it is one, else as the name. */
export function prefill(searchText: string): NewCustomer {
  const phoneNumber = phoneDigits(searchText);
  return phoneNumber && phoneNumber.length <= PHONE_DIGITS
    ? { name: '', phoneNumber }
    : { name: searchText, phoneNumber: '' };
}
