import type { ParamsOf } from '@/core/navigation/routes';

/** A link can set an id to anything: whatever isn't a positive whole number is ignored. */
export const linkedId = (id: unknown) =>
  Number.isSafeInteger(id) && Number(id) > 0 ? Number(id) : undefined;

export type ValueOfferLink =
  | { kind: 'no offer' }
  | { kind: 'invalid amount' }
  | { kind: 'gift'; productId: number; spendAmount: string }
  | { kind: 'discount'; spendAmount: string; discountAmount: string };

const readsAsNumber = (text: unknown): text is string => typeof text === 'string' && Number(text) >= 0;
const isDigits = (text: string) => /^\d*$/.test(text);

/** Reads what a link fills into the form of a value offer. */
export function readValueOfferLink(link: ParamsOf<'AddFreeGiftOffer'>): ValueOfferLink {
  const { offerType, spendAmount, discountAmount } = link;
  const productId = linkedId(link.retailerProductId);
  if (offerType === 'SPEND_OFFER' && productId && readsAsNumber(spendAmount)) {
    return isDigits(spendAmount) ? { kind: 'gift', productId, spendAmount } : { kind: 'invalid amount' };
  }
  if (offerType === 'VALUE_OFFER' && readsAsNumber(spendAmount) && readsAsNumber(discountAmount)) {
    return isDigits(spendAmount + discountAmount)
      ? { kind: 'discount', spendAmount, discountAmount }
      : { kind: 'invalid amount' };
  }
  return { kind: 'no offer' };
}
