import type { Amount, OfferCreateBody, OfferPosters, OfferProduct } from '@/core/api/types/offers';
import { packSize } from '@/core/helpers/packSize';

/** An offer that isn't created yet. Its title, its posters and the request are all made from this record. */
export type OfferDraft = SpendDraft | DiscountDraft | ComboDraft;

export interface SpendDraft {
  offerType: 'SPEND_OFFER';
  spendAmount: Amount;
  product: OfferProduct;
  image: string;
}

export interface DiscountDraft {
  offerType: 'VALUE_OFFER';
  spendAmount: Amount;
  discountAmount: Amount;
  image: string;
}

export interface ComboDraft {
  offerType: 'BOGO_OFFER';
  offerPrice: Amount;
  primaryProduct: OfferProduct;
  secondaryProduct: OfferProduct;
  productImage1: string;
  productImage2: string;
  category?: number | string;
}

function withQuantity(product: OfferProduct): string {
  const size = packSize(product);
  return `${product.displayName?.trim() ?? ''}${size && ` (${size})`}`;
}

/** The title of an offer. It is English whatever the retailer's language, since customers read it. */
export function offerTitle(draft: OfferDraft): string {
  switch (draft.offerType) {
    case 'SPEND_OFFER': {
      const worth = draft.product.mrp ? ` worth ₹${draft.product.mrp}` : '';
      return `Spend ₹${draft.spendAmount} & Get ${withQuantity(draft.product)}${worth} FREE!`;
    }
    case 'VALUE_OFFER':
      return `Spend ₹${draft.spendAmount} & Get ₹${draft.discountAmount} OFF!`;
    case 'BOGO_OFFER':
      return `${withQuantity(draft.primaryProduct)} + ${withQuantity(draft.secondaryProduct)}`;
  }
}

/** The fields of the create request that describe the offer. */
export function offerFields(draft: OfferDraft) {
  const name = offerTitle(draft);
  const title = { name, description: name };
  if (draft.offerType === 'VALUE_OFFER') return { ...draft, ...title };
  if (draft.offerType === 'SPEND_OFFER') {
    const { product, ...fields } = draft;
    return { ...fields, ...title, productPrice: product.mrp, libraryProductId: product.libraryProductId };
  }
  const { offerType, offerPrice: sellingPrice, productImage1, productImage2 } = draft;
  return {
    offerType,
    ...title,
    sellingPrice,
    productImage1,
    productImage2,
    unit: '1',
    uom: 'Units',
  } as const;
}

export function createBody(
  draft: OfferDraft,
  posters: OfferPosters,
  previousOfferId?: number,
): OfferCreateBody {
  const products = draft.offerType === 'BOGO_OFFER' && {
    category: draft.category,
    libraryProductId1: draft.primaryProduct.libraryProductId,
    libraryProductId2: draft.secondaryProduct.libraryProductId,
  };
  return { ...offerFields(draft), ...products, ...posters, previousOfferId } as OfferCreateBody;
}
