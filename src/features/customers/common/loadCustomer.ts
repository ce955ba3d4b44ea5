import * as customerApi from '@/core/api/customerApi';
import { getStoreCode } from '@/core/api/requestHeaders';
import type { Id } from '@/core/api/services';

/** All that the marketplace knows of one customer. It takes the phone number as a number. */
export async function loadCustomer(phoneNumber: Id, signal?: AbortSignal) {
  const query = { storeId: await getStoreCode(), phoneNumber: Number.parseInt(String(phoneNumber), 10) };
  return customerApi.getCustomerDetails('GET', query, signal);
}
