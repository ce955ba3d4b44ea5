import type { BrandCart, CartPaymentBody, PaymentPreference } from '@/core/api/types/marketplace';

/** The payment option selected in the checkout. */
export interface PaymentChoice {
  preference: PaymentPreference;
  amountOption: 'MIN_AMT' | 'FULL_AMT';
}

/** Cash on delivery still needs the minimum amount online; the full amount can only be paid online. */
export const isPayable = ({ preference, amountOption }: PaymentChoice) =>
  preference === 'DIGITAL' || (preference === 'CASH' && amountOption === 'MIN_AMT');

/** The request body for this choice, with the cart's current amounts. */
export const paymentBody = (
  { preference, amountOption }: PaymentChoice,
  cart: BrandCart,
): CartPaymentBody => ({
  paymentPreference: preference,
  initialPaymentAmount: (amountOption === 'MIN_AMT' ? cart.minOrderAmount : cart.amountPayable) ?? 0,
});
