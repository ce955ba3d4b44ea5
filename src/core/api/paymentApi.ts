import { type Method, path } from './http';
import { getStoreCode } from './requestHeaders';
import { type Id, sendMonolith } from './services';

/** Opens a payment of that many rupees; the answer is what the gateway's checkout starts with. */
export async function paymentGatewayOrder(method: Method, body: { amount: number; storeId: string }) {
  return sendMonolith<{ orderId: string; currency: string; amountInPaise: number }>(method, '/razorpay/', {
    body,
  });
}

/** Whether the money has arrived: "SUCCESS" when it has. The `amount` is in paise. */
export async function paymentGatewayOrderStatus(method: Method, paymentId: Id, signal?: AbortSignal) {
  const storeId = await getStoreCode();
  return sendMonolith<{ status: string; amount: number }>(method, path`/orderstatus/${paymentId}`, {
    query: { storeId },
    signal,
  });
}
