import type { ShopOffer } from '@/core/api/types/offers';
import type { OfferDraft } from '../records/offerDraft';
import { createKind, isCombo } from '../records/offerKinds';
import { comboStock } from '../records/offerStatus';
import type { PosterProps } from './posterParts';

type Poster = Omit<PosterProps, 'profile'>;

export function posterOfDraft(draft: OfferDraft): Poster {
  switch (draft.offerType) {
    case 'BOGO_OFFER':
      return { ...draft, imageUrl1: draft.productImage1, imageUrl2: draft.productImage2 };
    case 'SPEND_OFFER':
      return { ...draft, imageUrl1: draft.image, primaryProduct: draft.product };
    case 'VALUE_OFFER':
      return draft;
  }
}

/** Returns null for a combo that lacks something its poster has to show. */
export function posterOfOffer(offer: ShopOffer): Poster | null {
  if (!isCombo(offer)) {
    const { name: displayName, image: imageUrl1, spendAmount, discountAmount } = offer;
    const offerType = createKind(offer);
    return offerType === 'SPEND_OFFER'
      ? { offerType, spendAmount, imageUrl1, primaryProduct: { displayName } }
      : { offerType, spendAmount, discountAmount: discountAmount || '' };
  }
  const { primaryRetailerProduct: primaryProduct, offerRetailerProduct: secondaryProduct } = offer;
  const { productImage1: imageUrl1, productImage2: imageUrl2 } = offer;
  const offerPrice = comboStock(offer)?.sellingPrice;
  if (!primaryProduct || !secondaryProduct || !imageUrl1 || !imageUrl2 || !offerPrice) return null;
  return { offerType: 'BOGO_OFFER', primaryProduct, secondaryProduct, imageUrl1, imageUrl2, offerPrice };
}
