import type { Query } from './http';
import { getStoreCode } from './requestHeaders';
import {
  type ByMethod,
  DATA,
  DATA_LIST,
  type Data,
  type Id,
  RESULTS,
  sendMonolith,
  sendSOA,
} from './services';
import type {
  CustomerDetailsRecord,
  CustomerRecord,
  CustomersPage,
  CustomerTypeOption,
  DashboardCustomers,
  NewCustomer,
  WhatsAppTemplate,
} from './types/customers';

const DASHBOARD = '/retailer/customer-dashboard';

/** GET returns a page of the customer ledger, POST adds a customer. */
export async function customers<Verb extends 'GET' | 'POST'>(
  method: Verb,
  body?: NewCustomer,
  query: Query = {},
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith<ByMethod<Verb, CustomersPage, CustomerRecord | null>>(method, '/storecustomer/', {
    query: { ...query, storeCode },
    body: body && { ...body, storeCode },
    signal,
    needs: method === 'GET' ? RESULTS : undefined,
  });
}

export async function storeCustomers(method: 'GET', query: Query, signal?: AbortSignal) {
  return sendSOA<Data<DashboardCustomers>>(method, `${DASHBOARD}/store-customers`, {
    query,
    signal,
    needs: { data: { customers: 'list' } },
  });
}

/** The customer types that the list can be filtered by. */
export async function getCustomerTypes(method: 'GET', signal?: AbortSignal) {
  return sendSOA<Data<CustomerTypeOption[]>>(method, `${DASHBOARD}/customer-type`, {
    signal,
    needs: DATA_LIST,
  });
}

export async function getCustomerDetails(method: 'GET', query: Query = {}, signal?: AbortSignal) {
  return sendSOA<Data<CustomerDetailsRecord>>(method, `${DASHBOARD}/customer-details`, {
    query,
    signal,
    needs: DATA,
  });
}

/** Adds contacts of the phone as customers. `data` in the answer is a message for the retailer. */
export async function importCustomers(method: 'POST', body: { details?: NewCustomer[] } = {}) {
  const storeId = await getStoreCode();
  return sendSOA<{ data?: string | null } | null>(method, `${DASHBOARD}/imported-contacts`, {
    body: { ...body, storeId },
  });
}

export async function customerMessageNote(
  method: 'PATCH',
  body: { messageNote: string; phoneNumber: string },
) {
  const storeId = await getStoreCode();
  return sendSOA(method, `${DASHBOARD}/message-note`, { body: { ...body, storeId } });
}

export async function getWATemplates(
  method: 'GET',
  body: object = {},
  query: Query = {},
  signal?: AbortSignal,
) {
  const resource = `${DASHBOARD}/whatsapp-message-template`;
  return sendSOA<Data<WhatsAppTemplate[]>>(method, resource, { body, query, signal, needs: DATA_LIST });
}

/** Sends a template to a customer. */
export async function sendWATemplates(
  method: 'GET',
  query: { phoneNumber: string; templateId: Id; storeId?: Id },
) {
  return sendSOA(method, `${DASHBOARD}/send-whatsapp-message`, { query, isWrite: true });
}
