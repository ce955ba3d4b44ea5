import type { BrandCart, CartPaymentBody, PaymentPreference } from '@/core/api/types/marketplace';

/** The way of paying that the checkout shows as marked. */
export interface PaymentChoice {
  preference: PaymentPreference;
  amountOption: 'MIN_AMT' | 'FULL_AMT';
}

/** With cash, only the least share is paid at once. */
export const isPayable = ({ preference, amountOption }: PaymentChoice) =>
  preference === 'DIGITAL' || (preference === 'CASH' && amountOption === 'MIN_AMT');

/** The choice with the cart's present amounts. */
export const paymentBody = (
  { preference, amountOption }: PaymentChoice,
  cart: BrandCart,
): CartPaymentBody => ({
  paymentPreference: preference,
  initialPaymentAmount: (amountOption === 'MIN_AMT' ? cart.minOrderAmount : cart.amountPayable) ?? 0,
});
