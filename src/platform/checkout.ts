import { AppState } from 'react-native';
import RazorpayCheckout from 'react-native-razorpay';

/** With the field names of the payment gateway. */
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

/** Without a result, "dismissed" may mean anything, also that the retailer has paid. */
export type CheckoutAnswer =
  { kind: 'result' | 'rejected'; result: Record<string, unknown> } | { kind: 'dismissed' };

type OpenCheckout = (options: CheckoutOptions) => Promise<CheckoutAnswer>;

/** The result normally arrives before the app is in the foreground again, so this is ample. */
const RESULT_DUE_MS = 3000;

/** Resolves when the app is back in the foreground and the checkout must have ended, with or without a result. */
function whenBackInFront() {
  let stop = () => {};
  const isBack = new Promise<CheckoutAnswer>((resolve) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const listening = AppState.addEventListener('change', (state) => {
      clearTimeout(timer);
      if (state === 'active') timer = setTimeout(() => resolve({ kind: 'dismissed' }), RESULT_DUE_MS);
    });
    stop = () => {
      clearTimeout(timer);
      listening.remove();
    };
  });
  return { isBack, stop };
}

/**
 * The payment gateway's native checkout, null in browsers. Closing it is reported like a failed payment, and so is a
 * return to the app through its icon or a notification, which closes the checkout while the retailer may be paying in
 * another app. If it crashes or Android ends it, no result is reported, and it counts as dismissed.
 */
export const openNativeCheckout: OpenCheckout | null = async (options) => {
  const { isBack, stop } = whenBackInFront();
  const answer = RazorpayCheckout.open(options).then(
    (result): CheckoutAnswer => ({ kind: 'result', result: result ?? {} }),
    (error): CheckoutAnswer => ({ kind: 'rejected', result: error ?? {} }),
  );
  try {
    return await Promise.race([answer, isBack]);
  } finally {
    stop();
  }
};
