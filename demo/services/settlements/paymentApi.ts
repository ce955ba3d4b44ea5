import { Hono } from 'hono';
import { type Demo, queriedShop, sendingShop } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { newToken } from '../../worlds/numbers';
import type { World } from '../../worlds/world';

const MAIN = '/homedelivery/v1';

/** What shops pay to the marketplace. The payment gateway's own page is among the pages. */
export const paymentApi = new Hono<Demo>();

/** Opens an order at the payment gateway. */
export function openPayment(world: World, rupees: number): { id: string; amount: number } {
  if (!(rupees > 0)) throw new Refusal(400, 'Please enter an amount');
  const id = `order_${newToken().slice(0, 14)}`;
  world.payments.set(id, { amount: Math.round(rupees * 100) });
  return { id, amount: Math.round(rupees * 100) };
}

paymentApi.post(`${MAIN}/razorpay/`, (c) => {
  const { amount } = c.get('body');
  sendingShop(c);
  const { id, amount: amountInPaise } = openPayment(c.get('world'), Number(amount));
  return c.json({ orderId: id, currency: 'INR', amountInPaise });
});

paymentApi.get(`${MAIN}/orderstatus/:paymentId`, (c) => {
  queriedShop(c);
  const payments = [...c.get('world').payments.values()];
  const payment = payments.find(({ paymentId }) => paymentId === c.req.param('paymentId'));
  if (!payment) throw new Refusal(404, 'There is no such payment');
  return c.json({ status: 'SUCCESS', amount: payment.amount });
});

/** A small deposit proves that a bank account is the shop's own. */
paymentApi.post(`${MAIN}/autobankverification/`, (c) => {
  const { profile } = sendingShop(c);
  const { accountNumber } = { ...profile.account, ...c.get('body') };
  const status = accountNumber && !String(accountNumber).endsWith('0') ? 'APPROVED' : 'DENIED';
  profile.account = { ...profile.account, bankAccountStatus: status, autoApproved: status === 'APPROVED' };
  return c.json({ status });
});
