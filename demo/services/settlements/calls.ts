import * as accountApi from '@/core/api/accountApi';
import * as paymentApi from '@/core/api/paymentApi';
import { app, type Calls } from '../../testing';

export const pay = (id: string) =>
  app.request(`/outside/payment-gateway/checkout?order_id=${id}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: 'outcome=paid',
  });

export const modules = [paymentApi];

export const calls: Calls = async (call, { code }) => {
  const { orderId } = await call(paymentApi.paymentGatewayOrder, 'POST', {
    amount: 499,
    storeId: String(code),
  });
  const done = new URL((await pay(orderId)).headers.get('location') ?? '', 'http://demo');
  await call(paymentApi.paymentGatewayOrderStatus, 'GET', done.searchParams.get('payment_id') ?? '');
  await call(accountApi.bankVerification, 'POST');
};
