import RazorpayCheckout from 'react-native-razorpay';

/** In the payment gateway's own names. */
export interface CheckoutOptions {
  key: string;
  /** In paise. */
  amount: number;
  currency: string;
  name: string;
  image: string;
  order_id: string;
  prefill: { email: string; contact: string; name: string };
  theme: { color: string };
  modal: { escape: boolean; confirm_close: boolean };
}

export type CheckoutAnswer =
  { kind: 'result'; result: Record<string, unknown> } | { kind: 'rejected' } | { kind: 'dismissed' };

type OpenCheckout = (options: CheckoutOptions) => Promise<CheckoutAnswer>;

/**
 * The gateway's own checkout, over the app; null where there is none. It never answers "dismissed": closing it
 * is told like a payment that failed.
 */
export const openNativeCheckout: OpenCheckout | null = (options) =>
  RazorpayCheckout.open(options).then(
    (result) => ({ kind: 'result', result: result ?? {} }),
    () => ({ kind: 'rejected' }),
  );
