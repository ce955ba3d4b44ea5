import type { NewCustomer } from '@/core/api/types/customers';
import { PHONE_DIGITS, phoneDigits } from '@/core/helpers/phoneDigits';

/** Fills the form for a new customer with the search text: as the phone number if it is one, else as the name. */
export function prefill(searchText: string): NewCustomer {
  const phoneNumber = phoneDigits(searchText);
  return phoneNumber && phoneNumber.length <= PHONE_DIGITS
    ? { name: '', phoneNumber }
    : { name: searchText, phoneNumber: '' };
}
