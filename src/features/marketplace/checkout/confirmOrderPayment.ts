import { getSOAErrorText } from '@/core/api/failures';
import { brandOrderPaymentConfirmation } from '@/core/api/marketplaceApi';
import type { PlacedBrandOrder } from '@/core/api/types/marketplace';
import { type PaymentPurpose, setUnconfirmedPayment } from '@/core/storage/appStorage';
import { saysNothing } from '@/ui/checkout/saysNothing';

export type Confirmation =
  | { kind: 'confirmed'; order: PlacedBrandOrder }
  /** Paid, and the marketplace has said neither yes nor no. */
  | { kind: 'unconfirmed' }
  /** The `message` is the server's, and may be empty. */
  | { kind: 'refused'; message: string };

/** Asks the marketplace about a payment. Its id stays on the phone until the answer is yes or no. */
export async function confirmOrderPayment(
  gatewayOrderId: string,
  purpose: PaymentPurpose,
): Promise<Confirmation> {
  const answer = await brandOrderPaymentConfirmation(gatewayOrderId);
  if (!answer.ok && saysNothing(answer.failure)) return { kind: 'unconfirmed' };
  await setUnconfirmedPayment(purpose, null);
  return answer.ok
    ? { kind: 'confirmed', order: answer.data.data }
    : { kind: 'refused', message: getSOAErrorText(answer.failure) };
}
