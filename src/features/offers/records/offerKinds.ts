import type { OfferKind, ShopOffer, ValueOffer, ValueOfferKind } from '@/core/api/types/offers';
import { COMBO_OFFERS } from '@/core/constants/offerTypes';

export const isValueKind = (offerType: unknown): offerType is ValueOfferKind =>
  offerType === 'SPEND_OFFER' || offerType === 'VALUE_OFFER';

export const storedKind = <Kind extends OfferKind>(kind: Kind) => `SPECIAL_${kind}` as const;

/** The kind under which a stored spend or value offer was created. */
export const createKind = ({ offerType }: Pick<ValueOffer, 'offerType'>): ValueOfferKind =>
  offerType === 'SPECIAL_SPEND_OFFER' ? 'SPEND_OFFER' : 'VALUE_OFFER';

export const isCombo = (offer: ShopOffer) => offer.offerType === COMBO_OFFERS;
