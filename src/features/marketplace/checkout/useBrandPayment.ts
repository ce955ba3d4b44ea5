import { useEffect, useEffectEvent, useState } from 'react';
import { getSOAErrorText } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { Data } from '@/core/api/services';
import type { PaymentOrder } from '@/core/api/types/marketplace';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useNavigator } from '@/core/navigation/routes';
import { getUnconfirmedPayments, type PaymentPurpose } from '@/core/storage/appStorage';
import { useCheckout } from '@/ui/checkout/useCheckout';
import { type Confirmation, confirmOrderPayment, forgetPayment } from './confirmOrderPayment';

export type PaymentEnd =
  | Confirmation
  | { kind: 'not created'; message: string }
  | { kind: 'no id' | 'rejected' | 'dismissed' }
  /** Confirmed while the retailer was on another page; the next visit shows it. */
  | { kind: 'told later' };

export interface Payment {
  brandName: string;
  /**
   * Creates the gateway order, or returns why it can't be created. Not called while an earlier payment is
   * unconfirmed.
   */
  create: () => Promise<Answer<Data<PaymentOrder>> | string>;
}

/**
 * Pays a brand, for a cart or for the pending amount of an order. The screen has to render `page`, and to settle an
 * interrupted payment (`useInterruptedPayment`).
 */
export function useBrandPayment(purpose: PaymentPurpose) {
  const { pay, page } = useCheckout('razorpay_order_id');
  const isOpen = useIsOpen();
  const navigator = useNavigator();
  const [unconfirmed, setUnconfirmed] = useState<PaymentPurpose | null>(null);

  const lookBack = useEffectEvent(async () => {
    const ids = await getUnconfirmedPayments();
    // Show an unconfirmed payment as soon as the page opens, before the retailer can pay again.
    if (ids[purpose]) setUnconfirmed(purpose);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each purpose has payments of its own
  useEffect(() => void lookBack(), [purpose]);

  async function confirm(gatewayOrderId: string): Promise<Confirmation | { kind: 'told later' }> {
    const end = await confirmOrderPayment(gatewayOrderId, purpose);
    setUnconfirmed(end.kind === 'unconfirmed' ? purpose : null);
    if (end.kind !== 'confirmed') return end;
    // On another page the retailer can't see the confirmation, so the payment stays stored for the next visit.
    if (!navigator.isFocused()) return { kind: 'told later' };
    await forgetPayment(purpose);
    return end;
  }

  /** The outcome of a payment from an earlier visit. Null if there was none, or if it was left unpaid. */
  async function settleEarlier(): Promise<PaymentEnd | null> {
    const ids = await getUnconfirmedPayments();
    const id = ids[purpose] ?? ids[`opened ${purpose}`];
    if (!id) return null;
    const end = await confirm(id);
    return end.kind === 'refused' && !ids[purpose] ? null : end;
  }

  async function openPaymentCheckout(
    { brandName }: Payment,
    { paymentDetails: { id, amount } }: PaymentOrder,
  ): Promise<PaymentEnd> {
    const end = await pay({ purpose, order_id: id, amount, currency: 'INR', name: brandName });
    if (!end) return { kind: 'left' };
    // Ask the server even if the checkout reported no payment: the money may have been taken all the same.
    const found = await confirm(id);
    return found.kind === 'refused' && end.kind !== 'paid' ? end : found;
  }

  async function takePayment(payment: Payment): Promise<PaymentEnd> {
    const earlier = await settleEarlier();
    if (earlier) return earlier;
    if (!isOpen.current) return { kind: 'left' };
    const created = await payment.create();
    if (typeof created === 'string') return { kind: 'not created', message: created };
    if (!created.ok) return { kind: 'not created', message: getSOAErrorText(created.failure) };
    return openPaymentCheckout(payment, created.data.data);
  }

  return { takePayment, settleEarlier, page, isUnconfirmed: unconfirmed === purpose };
}

/** Calls `settle` when an earlier visit opened a payment whose outcome is unknown: it asks `settleEarlier`. */
export function useInterruptedPayment(purpose: PaymentPurpose, settle: () => void) {
  const isOpen = useIsOpen();
  const lookBack = useEffectEvent(async () => {
    const ids = await getUnconfirmedPayments();
    if (!ids[purpose] && ids[`opened ${purpose}`] && isOpen.current) settle();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each purpose has payments of its own
  useEffect(() => void lookBack(), [purpose]);
}
