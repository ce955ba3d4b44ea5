import { getSOAErrorText } from '@/core/api/failures';
import { brandOrderPaymentConfirmation } from '@/core/api/marketplaceApi';
import type { PlacedBrandOrder } from '@/core/api/types/marketplace';
import { watchSession } from '@/core/session/watchSession';
import { type PaymentPurpose, setUnconfirmedPayment } from '@/core/storage/appStorage';
import { saysNothing } from '@/ui/checkout/saysNothing';

export type Confirmation =
  | { kind: 'confirmed'; order: PlacedBrandOrder }
  /** The server couldn't say whether the order is paid, so it may be. */
  | { kind: 'unconfirmed' }
  /** Nothing was paid. `message` comes from the server and may be empty. */
  | { kind: 'refused'; message: string }
  /** The retailer has signed out meanwhile: show nothing. */
  | { kind: 'left' };

/** The server may learn of a payment a few seconds after the app does, so a refusal is checked once more. */
const SECOND_QUESTION_AFTER_MS = 3000;

/**
 * Asks the server whether a gateway order is paid. An order that may be paid is stored, to ask about it again later.
 */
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

/** Called once a payment is settled and the retailer knows its outcome. */
export async function forgetPayment(purpose: PaymentPurpose) {
  await setUnconfirmedPayment(purpose, null);
  await setUnconfirmedPayment(`opened ${purpose}`, null);
}
