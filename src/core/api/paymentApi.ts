import { path } from './http';
import { getStoreCode } from './requestHeaders';
import { type Id, sendMonolith, sendSOA } from './services';

/** Opens a payment of that many rupees; the answer is what the gateway's checkout starts with. */
export async function paymentGatewayOrder(method: 'POST', body: { amount: number; storeId: string }) {
  return sendMonolith<{ orderId: string; currency: string; amountInPaise: number }>(method, '/razorpay/', {
    body,
    needs: { orderId: 'value', amountInPaise: 'value' },
  });
}

/** Whether the money has arrived: "SUCCESS" when it has. The `amount` is in paise. */
export async function paymentGatewayOrderStatus(method: 'GET', paymentId: Id, signal?: AbortSignal) {
  const storeId = await getStoreCode();
  return sendMonolith<{ status: string; amount?: number | null }>(method, path`/orderstatus/${paymentId}`, {
    query: { storeId },
    signal,
    needs: { status: 'value' },
  });
}

/** An id that passes is linked to the shop at once. */
export async function validateUpiApi(body: { vpa?: string }, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendSOA<unknown>('POST', '/payment/retailer-vpa-validate', { body: { ...body, storeCode }, signal });
}

/** A GET that changes data: never repeat it unasked. The service wants the at sign as it is. */
export async function unlinkVpaApi(vpa: string, signal?: AbortSignal) {
  const resource = path`/payment/unlink-vpa/${vpa}`.replace(/%40/g, '@');
  return sendSOA<unknown>('GET', resource, { isWrite: true, signal });
}

/** Says where the shop's settlements go from now on. */
export async function switchSettlementModeApi(storeCode: Id, body: { accountType: 'BANK' }) {
  return sendMonolith<unknown>('PATCH', path`/settlement-mode_switch/${storeCode}`, { body });
}
