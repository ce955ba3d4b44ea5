import { screenNames } from '@/core/services/eventNames';
import { NO_PAGE } from '../common/useAnalyticsEvents';

/** The shop's three kinds of offers. The server calls value offers SPEND_OFFER and instant discounts VALUE_OFFER. */
export const offerKinds = {
  combo: {
    heading: 'COMBO_OFFER',
    subheading: 'COMBO_OFFER_SUBHEADING',
    adding: { addingOffer: true },
    eventLabel: 'Combo Offer',
    page: screenNames.SALES,
  },
  value: {
    heading: 'VALUE_OFFER',
    subheading: 'VALUE_OFFER_SUBHEADING',
    adding: { addingOffer: true, offerType: 'SPEND_OFFER' },
    eventLabel: 'Value Offer',
    page: NO_PAGE,
  },
  discount: {
    heading: 'INSTANT_DISCOUNT',
    subheading: 'INSTANT_DISCOUNT_SUBHEADING',
    adding: { addingOffer: true, offerType: 'VALUE_OFFER' },
    eventLabel: 'Instant Discount',
    page: NO_PAGE,
  },
} as const;

export type OfferKind = (typeof offerKinds)[keyof typeof offerKinds];
