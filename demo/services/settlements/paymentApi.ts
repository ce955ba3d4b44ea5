import { Hono } from 'hono';
import { type Demo, queriedShop, sendingShop } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { findPayment, openPayment, standingOf } from '../gateway/payments';

const MAIN = '/homedelivery/v1';

/** What shops pay to the marketplace. */
export const paymentApi = new Hono<Demo>();

paymentApi.post(`${MAIN}/razorpay/`, (c) => {
  const { amount } = c.get('body');
  sendingShop(c);
  const { id, amount: amountInPaise } = openPayment(c.get('world'), Number(amount));
  return c.json({ orderId: id, currency: 'INR', amountInPaise });
});

paymentApi.get(`${MAIN}/orderstatus/:paymentId`, (c) => {
  queriedShop(c);
  const id = c.req.param('paymentId');
  const payment = findPayment(c.get('world'), id);
  if (payment?.paymentId !== id) throw new Refusal(404, 'There is no such payment');
  const status = standingOf(c.get('world'), payment) === 'paid' ? 'SUCCESS' : 'PENDING';
  return c.json({ status, amount: payment.amount });
});

/** A small deposit proves that a bank account is the shop's own. */
paymentApi.post(`${MAIN}/autobankverification/`, (c) => {
  const { profile } = sendingShop(c);
  const { accountNumber } = { ...profile.account, ...c.get('body') };
  const status = accountNumber && !String(accountNumber).endsWith('0') ? 'APPROVED' : 'DENIED';
  profile.account = { ...profile.account, bankAccountStatus: status, autoApproved: status === 'APPROVED' };
  return c.json({ status });
});
