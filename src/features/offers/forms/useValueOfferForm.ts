import { useEffect, useState } from 'react';
import type { ValueOffer, ValueOfferKind } from '@/core/api/types/offers';
import { errorToast } from '@/core/helpers/errorToast';
import { buttonNames } from '@/core/services/eventNames';
import { currentText } from '@/core/texts/currentText';
import { amountIn, isAmount, isSoundDiscount, outgrowsValueOffer } from './formRules';
import type { ValueOfferLink } from './offerLinks';
import { type FilledForm, useOfferSave } from './useOfferSave';
import { useProductSlot } from './useProductSlot';

/** What the form opens with: the offer to edit, or what a link says. */
export interface ValueFormStart {
  kind: ValueOfferKind;
  stored?: ValueOffer;
  link?: ValueOfferLink;
}

export function useValueOfferForm({ kind, stored, link }: ValueFormStart) {
  const amounts = link?.kind === 'discount' ? link : stored;
  const linkedGift = link?.kind === 'gift' ? link : undefined;
  const [offerType, setOfferType] = useState(kind);
  const [spendAmount, setSpendAmount] = useState(String(amounts?.spendAmount ?? ''));
  const [discountAmount, setDiscountAmount] = useState(String(amounts?.discountAmount ?? ''));
  const gift = useProductSlot({
    product: stored?.offerRetailerProduct,
    imageUrl: stored?.image,
    linkedId: linkedGift?.productId,
    onLinked: () => setSpendAmount((typed) => typed || (linkedGift?.spendAmount ?? '')),
  });

  const isLinkInvalid = link?.kind === 'invalid amount';
  useEffect(() => {
    if (isLinkInvalid) errorToast(currentText('INVALID_AMOUNT'));
  }, [isLinkInvalid]);

  function filled(): FilledForm<ValueOffer> | null {
    const { product } = gift;
    const spend = { spendAmount: amountIn(spendAmount) };
    const outgrows = (offer: ValueOffer) =>
      outgrowsValueOffer(offer, { spendAmount, discountAmount, product });
    if (offerType === 'SPEND_OFFER') {
      if (!product || !isAmount(spendAmount)) return null;
      return {
        outgrows,
        draft: async () => ({ offerType, ...spend, product, image: await gift.finalImageUrl() }),
      };
    }
    if (!isSoundDiscount(discountAmount, spendAmount)) return null;
    const draft = { offerType, ...spend, discountAmount: amountIn(discountAmount), image: gift.imageUrl };
    return { outgrows, draft: async () => draft };
  }
  const save = useOfferSave(stored, filled(), buttonNames.SUBMIT_ADD_VALUE_OFFER);

  function changeKind(chosen: ValueOfferKind) {
    setOfferType(chosen);
    setDiscountAmount('');
    gift.clear();
  }

  return {
    offerType,
    changeKind,
    spendAmount,
    setSpendAmount,
    discountAmount,
    setDiscountAmount,
    gift,
    save,
  };
}
