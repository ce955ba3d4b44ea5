import { useState } from 'react';
import type { ComboOffer } from '@/core/api/types/offers';
import { buttonNames } from '@/core/services/eventNames';
import { comboStock } from '../records/offerStatus';
import { amountIn, comboPriceNote, isAmount, outgrowsCombo } from './formRules';
import { type FilledForm, useOfferSave } from './useOfferSave';
import { useProductSlot } from './useProductSlot';

/** What the form opens with: the combo to edit, or the products that a link names. */
export interface ComboFormStart {
  stored?: ComboOffer;
  primaryProductId?: number;
  secondaryProductId?: number;
}

export function useComboOfferForm({ stored, primaryProductId, secondaryProductId }: ComboFormStart) {
  const first = useProductSlot({
    product: stored?.primaryRetailerProduct,
    imageUrl: stored?.productImage1,
    linkedId: primaryProductId,
  });
  const second = useProductSlot({
    product: stored?.offerRetailerProduct,
    imageUrl: stored?.productImage2,
    linkedId: secondaryProductId,
  });
  const [offerPrice, setOfferPrice] = useState(String((stored && comboStock(stored)?.sellingPrice) ?? ''));
  const [primaryProduct, secondaryProduct] = [first.product, second.product];
  const note =
    primaryProduct && secondaryProduct && comboPriceNote(offerPrice, primaryProduct, secondaryProduct);

  function filled(): FilledForm<ComboOffer> | null {
    if (!primaryProduct || !secondaryProduct || !isAmount(offerPrice) || note?.isError) return null;
    return {
      outgrows: (offer) => outgrowsCombo(offer, primaryProduct, secondaryProduct),
      async draft() {
        const [productImage1, productImage2] = await Promise.all([
          first.finalImageUrl(),
          second.finalImageUrl(),
        ]);
        return {
          offerType: 'BOGO_OFFER',
          offerPrice: amountIn(offerPrice),
          primaryProduct,
          secondaryProduct,
          productImage1,
          productImage2,
          category: primaryProduct.primaryCategoryId || secondaryProduct.primaryCategoryId || undefined,
        };
      },
    };
  }
  const save = useOfferSave(stored, filled(), buttonNames.SUBMIT_ADD_BOGO_OFFER);

  return { first, second, offerPrice, setOfferPrice, note, save };
}
