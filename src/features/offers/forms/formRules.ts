import type { ComboOffer, OfferProduct, ValueOffer } from '@/core/api/types/offers';
import { inPaise } from '@/core/helpers/inPaise';
import { validateRegex } from '@/ui/validation/validateRegex';
import { difference, totalMrp } from '../records/amounts';

export type AmountField = 'spendAmount' | 'discountAmount' | 'offerPrice';

/** Whether a field accepts the typed text: only digits, or a stored decimal amount that is being deleted. */
export function mayStand(field: AmountField, typed: string, before: string): boolean {
  if (validateRegex(field, typed)) return true;
  const cut = before.length - typed.length;
  return cut > 0 && [...before].some((_, at) => before.slice(0, at) + before.slice(at + cut) === typed);
}

/** The amount in a field's text, without the leading zero of "050" or the trailing point of "49.". */
export const amountIn = (text: string) =>
  text.includes('.') ? String(Number(text) || '') : text.replace(/^0+(?=\d)/, '');

export const isAmount = (text: string) => Number(text) > 0;

export const isSoundDiscount = (discount: string, spend: string) =>
  isAmount(discount) && Number(discount) < Number(spend);

const LEAST_COMBO_DISCOUNT_PERCENT = 5;

/** The note under a combo's price. The price may be at most the sum of the MRPs less the minimum discount. */
export function comboPriceNote(offerPrice: string, first: OfferProduct, second: OfferProduct) {
  const sum = totalMrp(first, second);
  const saving = inPaise(sum) - inPaise(offerPrice);
  const leastSaving = (inPaise(sum) * LEAST_COMBO_DISCOUNT_PERCENT) / 100;
  if (saving >= 0 && saving < leastSaving) {
    return { key: 'MIN_OFFER_PRICE_NOTE', price: Math.ceil(leastSaving / 100), isError: true } as const;
  }
  return { key: 'OFFER_PRICE_NOTE', price: sum, isError: saving < 0 } as const;
}

/** An edit that raises what customers get or spend by this many rupees has to become a new offer. */
const MORE_GIVEN = 25;
const MORE_ASKED = 100;

export function outgrowsValueOffer(
  stored: ValueOffer,
  form: { spendAmount: string; discountAmount: string; product: OfferProduct | null },
): boolean {
  const moreGiven =
    stored.offerType === 'SPECIAL_SPEND_OFFER'
      ? difference(form.product?.mrp, (stored.offerRetailerProduct ?? form.product)?.mrp)
      : difference(form.discountAmount, stored.discountAmount);
  return moreGiven >= MORE_GIVEN || difference(form.spendAmount, stored.spendAmount) >= MORE_ASKED;
}

export function outgrowsCombo(stored: ComboOffer, first: OfferProduct, second: OfferProduct): boolean {
  const { primaryRetailerProduct: storedFirst, offerRetailerProduct: storedSecond } = stored;
  if (!storedSecond) return false;
  if (difference(second.mrp, storedSecond.mrp) >= MORE_GIVEN) return true;
  return (
    !!storedFirst && difference(totalMrp(first, second), totalMrp(storedFirst, storedSecond)) >= MORE_ASKED
  );
}
