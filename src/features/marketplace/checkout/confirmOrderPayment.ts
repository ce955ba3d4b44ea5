import { getSOAErrorText } from '@/core/api/failures';
import { brandOrderPaymentConfirmation } from '@/core/api/marketplaceApi';
import type { PlacedBrandOrder } from '@/core/api/types/marketplace';
import { watchSession } from '@/core/session/watchSession';
import { type PaymentPurpose, setUnconfirmedPayment } from '@/core/storage/appStorage';
import { saysNothing } from '@/ui/checkout/saysNothing';

export type Confirmation =
  | { kind: 'confirmed'; order: PlacedBrandOrder }
  /** The marketplace has said neither yes nor no, so it may be paid. */
  | { kind: 'unconfirmed' }
  /** Nothing was paid. The `message` is the server's, and may be empty. */
  | { kind: 'refused'; message: string }
  /** The retailer has gone, and there is nobody to tell. */
  | { kind: 'left' };

/** The marketplace may hear of a payment a little later than the app: the first refusal isn't believed. */
const SECOND_QUESTION_AFTER_MS = 3000;

/** Asks the marketplace whether an order at the gateway is paid, and remembers an order that may be. */
export async function confirmOrderPayment(
  gatewayOrderId: string,
  purpose: PaymentPurpose,
): Promise<Confirmation> {
  const session = watchSession();
  let answer = await brandOrderPaymentConfirmation(gatewayOrderId);
  if (!answer.ok && !saysNothing(answer.failure) && session.isSameRetailer()) {
    await new Promise((resolve) => setTimeout(resolve, SECOND_QUESTION_AFTER_MS));
    if (session.isSameRetailer()) answer = await brandOrderPaymentConfirmation(gatewayOrderId);
  }
  if (!session.isSameRetailer()) return { kind: 'left' };
  if (answer.ok) return { kind: 'confirmed', order: answer.data.data };
  if (saysNothing(answer.failure)) {
    await setUnconfirmedPayment(purpose, gatewayOrderId);
    return { kind: 'unconfirmed' };
  }
  await forgetPayment(purpose);
  return { kind: 'refused', message: getSOAErrorText(answer.failure) };
}

/** For a payment that is settled, once the retailer has been told. */
export async function forgetPayment(purpose: PaymentPurpose) {
  await setUnconfirmedPayment(purpose, null);
  await setUnconfirmedPayment(`opened ${purpose}`, null);
}
