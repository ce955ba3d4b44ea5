import { getSOAErrorText, isLost } from '@/core/api/failures';
import { brandOrderPaymentConfirmation } from '@/core/api/marketplaceApi';
import type { PlacedBrandOrder } from '@/core/api/types/marketplace';
import { watchSession } from '@/core/session/watchSession';
import {
  forgetPayment,
  isBeingConfirmed,
  isLongPast,
  isOnItsWay,
  mayBeApproved,
  notePayment,
  type OpenedPayment,
} from '@/core/storage/openedPayments';
import { saysNothing } from '@/ui/checkout/saysNothing';

export type Confirmation =
  /** Call `forgetPayment` when the retailer is told. */
  | { kind: 'confirmed'; order: PlacedBrandOrder; payment: OpenedPayment }
  /** Nobody knows yet whether the money has left: the retailer must not pay again. */
  | { kind: 'unconfirmed' }
  /** A payment that was being confirmed hasn't arrived. `message` comes from the server and may be empty. */
  | { kind: 'refused'; message: string }
  /** The retailer has left the checkout without paying, as far as is known. They may pay again. */
  | { kind: 'unpaid' }
  /** The retailer has signed out meanwhile: show nothing. */
  | { kind: 'left' };

/** The server may learn of a payment a few seconds after the app does, so a refusal is checked once more. */
const SECOND_QUESTION_AFTER_MS = 3000;

/** Asks the marketplace whether a payment has arrived. If it has, the marketplace places the order. */
async function confirmOrderPayment(payment: OpenedPayment): Promise<Confirmation> {
  const session = watchSession();
  let answer = await brandOrderPaymentConfirmation(payment.orderId);
  if (!answer.ok && !saysNothing(answer.failure) && mayBeApproved(payment) && session.isSameRetailer()) {
    await new Promise((resolve) => setTimeout(resolve, SECOND_QUESTION_AFTER_MS));
    if (session.isSameRetailer()) answer = await brandOrderPaymentConfirmation(payment.orderId);
  }
  if (!session.isSameRetailer()) return { kind: 'left' };
  if (answer.ok) return { kind: 'confirmed', order: answer.data.data, payment };

  const { failure } = answer;
  const unsure = payment.state === 'paid' ? 'paid' : 'unsure';
  const state = saysNothing(failure) || isOnItsWay(payment) ? unsure : 'unpaid';
  const isOver = isLongPast(payment) && !isLost(failure) && state !== 'paid';
  await (isOver ? forgetPayment(payment) : notePayment(payment, state));
  if (isBeingConfirmed({ ...payment, state })) return { kind: 'unconfirmed' };
  return isBeingConfirmed(payment)
    ? { kind: 'refused', message: getSOAErrorText(failure) }
    : { kind: 'unpaid' };
}

const BY_IMPORTANCE = ['left', 'unconfirmed', 'refused', 'unpaid'] as const;

/**
 * Asks about all these payments, and returns what the retailer has to know first: as soon as one is confirmed, else when
 * all questions are answered. Null if there are no payments.
 */
export function confirmOrderPayments(payments: OpenedPayment[]): Promise<Confirmation | null> {
  return new Promise((resolve) => {
    const questions = payments.map(async (payment) => {
      const end = await confirmOrderPayment(payment);
      if (end.kind === 'confirmed') resolve(end);
      return end;
    });
    void Promise.all(questions).then((ends) => {
      const found = BY_IMPORTANCE.map((kind) => ends.find((end) => end.kind === kind));
      resolve(found.find(Boolean) ?? null);
    });
  });
}
