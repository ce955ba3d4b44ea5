import type { Method, Query } from './http';
import { getStoreCode } from './requestHeaders';
import { type Data, sendMonolith, sendSOA } from './services';
import type { MonolithPage } from './types/pages';

/** GET answers a page of the customer ledger, POST adds a customer. */
export async function customers<Customer>(
  method: Method,
  body?: object,
  query: Query = {},
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith<MonolithPage<Customer>>(method, '/storecustomer/', {
    query: { ...query, storeCode },
    body: body && { ...body, storeCode },
    signal,
  });
}

export async function storeCustomers<Customer>(method: Method, query: Query, signal?: AbortSignal) {
  const resource = '/retailer/customer-dashboard/store-customers';
  return sendSOA<Data<{ customers: Customer[]; totalCount: number }>>(method, resource, { query, signal });
}

/** The kinds of customers that the list can be narrowed to. */
export async function getCustomerTypes<CustomerType>(method: Method, signal?: AbortSignal) {
  return sendSOA<Data<CustomerType[]>>(method, '/retailer/customer-dashboard/customer-type', { signal });
}

export async function getCustomerDetails<Customer>(method: Method, query: Query = {}, signal?: AbortSignal) {
  return sendSOA<Data<Customer>>(method, '/retailer/customer-dashboard/customer-details', { query, signal });
}

/** Adds contacts of the phone as customers. */
export async function importCustomers(
  method: Method,
  body: { details?: { name: string; phoneNumber: string }[] } = {},
) {
  const storeId = await getStoreCode();
  return sendSOA(method, '/retailer/customer-dashboard/imported-contacts', { body: { ...body, storeId } });
}

export async function customerMessageNote(method: Method, body: object = {}) {
  const storeId = await getStoreCode();
  return sendSOA(method, '/retailer/customer-dashboard/message-note', { body: { ...body, storeId } });
}

export async function getWATemplates<Template>(
  method: Method,
  body: object = {},
  query: Query = {},
  signal?: AbortSignal,
) {
  const resource = '/retailer/customer-dashboard/whatsapp-message-template';
  return sendSOA<Data<Template[]>>(method, resource, { body, query, signal });
}

/** Sends one of the templates to a customer. */
export async function sendWATemplates(method: Method, query: Query = {}) {
  return sendSOA(method, '/retailer/customer-dashboard/send-whatsapp-message', { query });
}
