export const COMBO_OFFERS = 'SPECIAL_BOGO_OFFER';
/** Spend and value offers are listed together. */
export const VALUE_OFFERS = 'SPECIAL_SPEND_OFFER,SPECIAL_VALUE_OFFER';
