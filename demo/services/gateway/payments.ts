import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { newToken } from '../../worlds/numbers';
import type { World } from '../../worlds/world';

/** An order at the payment gateway. */
export interface Payment {
  id: string;
  /** In paise. */
  amount: number;
  /** Given when the checkout page has been paid. */
  paymentId?: string;
}

export const gatewayOf = kept((_: World) => ({
  payments: [] as Payment[],
  holdsPayments: false,
  heldStatus: 'PENDING',
}));

export function openPayment(world: World, rupees: number): Payment {
  if (!(rupees > 0)) throw new Refusal(400, 'Please enter an amount');
  const payment = { id: `order_${newToken().slice(0, 14)}`, amount: Math.round(rupees * 100) };
  gatewayOf(world).payments.push(payment);
  return { ...payment };
}

/** By the id of the gateway's order, or of its payment. */
export function findPayment(world: World, id: string): Payment | undefined {
  return gatewayOf(world).payments.find((payment) => payment.id === id || payment.paymentId === id);
}

/** "Unconfirmed": the retailer has paid, and the gateway has not told the marketplace yet. */
export function standingOf(world: World, payment: Payment): 'unpaid' | 'unconfirmed' | 'paid' {
  if (!payment.paymentId) return 'unpaid';
  return gatewayOf(world).holdsPayments ? 'unconfirmed' : 'paid';
}
