const campaign = (medium: string, name: string) =>
  `utm_source=B2B_App&utm_medium=${medium}&utm_campaign=${name}`;

const SHOP_IS_ON = '&key-store-is-on=true';

/** Added to the shop's link on each kind of card, so that the statistics show where customers come from. */
export const shareUtmParams = {
  // the promotion page, its sheet and the home
  DAILY_CARD: campaign('SWC', 'share_cards') + SHOP_IS_ON,
  COUPON: campaign('SWC', 'kv_offers') + SHOP_IS_ON,
  BUSINESS_CARD: campaign('SWC', 'business_card') + SHOP_IS_ON,
  // the page of all daily cards, and that of a single card
  SHARE_CARDS_PAGE: campaign('SWC', 'share_cards'),
  SINGLE_CARD: campaign('SWC', 'KV_Offers'),
  // the card editor
  CUSTOM_CARD: campaign('SWC', 'custom_cards'),
  // the QR code on a business card
  QR_CODE: campaign('Business_Card', 'Sharing_Shop_Link'),
};
