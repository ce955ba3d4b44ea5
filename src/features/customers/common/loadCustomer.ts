import * as customerApi from '@/core/api/customerApi';
import { getStoreCode } from '@/core/api/requestHeaders';
import type { Id } from '@/core/api/services';

/** Loads one customer's details. The server expects the phone number as a number. */
export async function loadCustomer(phoneNumber: Id, signal?: AbortSignal) {
  const query = { storeId: await getStoreCode(), phoneNumber: Number.parseInt(String(phoneNumber), 10) };
  return customerApi.getCustomerDetails('GET', query, signal);
}
