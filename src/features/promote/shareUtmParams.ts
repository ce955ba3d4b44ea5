const campaign = (medium: string, name: string) =>
  `utm_source=B2B_App&utm_medium=${medium}&utm_campaign=${name}`;

const SHOP_IS_ON = '&key-store-is-on=true';

/** What tells, behind a link to the shop, which kind of card has brought a customer there. */
export const shareUtmParams = {
  // the lists to promote the shop with
  DAILY_CARD: campaign('SWC', 'share_cards') + SHOP_IS_ON,
  COUPON: campaign('SWC', 'kv_offers') + SHOP_IS_ON,
  BUSINESS_CARD: campaign('SWC', 'business_card') + SHOP_IS_ON,
  // the page of the daily cards, and the page of one
  SHARE_CARDS_PAGE: campaign('SWC', 'share_cards'),
  SINGLE_CARD: campaign('SWC', 'KV_Offers'),
  // the card editor
  CUSTOM_CARD: campaign('SWC', 'custom_cards'),
  // the code that customers scan from a business card
  QR_CODE: campaign('Business_Card', 'Sharing_Shop_Link'),
};
