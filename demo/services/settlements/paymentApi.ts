import { Hono } from 'hono';
import type { VpaDetails } from '@/core/api/types/settlements';
import { type Demo, lastNamedShop, MAIN, queriedShop, sendingShop, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import type { Shop } from '../../worlds/world';
import { findPayment, gatewayOf, openPayment, standingOf } from '../gateway/payments';

/** Payments for the shop's plan, and the bank account and UPI id for its settlements. */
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
  const world = c.get('world');
  const payment = findPayment(world, id);
  if (payment?.paymentId !== id) throw new Refusal(404, 'There is no such payment');
  const status = standingOf(world, payment) === 'paid' ? 'SUCCESS' : gatewayOf(world).heldStatus;
  return c.json({ status, amount: payment.amount });
});

/** The automatic check of a bank account. Account numbers that end in 0 fail it. */
paymentApi.post(`${MAIN}/autobankverification/`, (c) => {
  const { profile } = sendingShop(c);
  const { accountNumber } = { ...profile.account, ...c.get('body') };
  const status = accountNumber && !String(accountNumber).endsWith('0') ? 'APPROVED' : 'DENIED';
  profile.account = { ...profile.account, bankAccountStatus: status, autoApproved: status === 'APPROVED' };
  return c.json({ status });
});

paymentApi.post('/payment/retailer-vpa-validate', (c) => {
  const { profile } = sendingShop(c);
  const { vpa } = c.get('body');
  if (typeof vpa !== 'string' || !/^[\w.-]{2,}@[a-z]{2,}$/i.test(vpa)) {
    throw new Refusal(400, 'No bank knows this UPI id');
  }
  const vpaHolderName = String(profile.ownerName || profile.displayName);
  const vpaDetails = { vpa, vpaHolderName, status: 'APPROVED' } satisfies VpaDetails;
  profile.account = { ...profile.account, vpaDetails };
  return c.json({ data: vpaDetails });
});

paymentApi.get('/payment/unlink-vpa/:vpa', (c) => {
  const holds = ({ profile }: Shop) =>
    (profile.account?.vpaDetails as VpaDetails | undefined)?.vpa === c.req.param('vpa');
  // The request has no shop code, and several shops may use the same UPI id: try the last used shop first.
  const shop = [lastNamedShop(c), ...c.get('world').shops].find((each) => each && holds(each));
  if (!shop) throw new Refusal(404, 'This UPI id is not linked');
  shop.profile.account = { ...shop.profile.account, vpaDetails: {} };
  return c.json({ data: {} });
});

paymentApi.patch(`${MAIN}/settlement-mode_switch/:code`, (c) => {
  const { profile } = shopFrom(c, c.req.param('code'));
  if (c.get('body').accountType !== 'BANK' || !profile.account?.bankAccountStatus) {
    throw new Refusal(400, 'The shop has no such account');
  }
  return c.json({ accountType: 'BANK' });
});
