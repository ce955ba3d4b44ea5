import { Config } from '@/core/config';

export interface StickerInfo {
  title: 'POSITIVE_FEEDBACK' | 'NEGATIVE_FEEDBACK';
  /** The label, which is English in every language. */
  text: string;
  /** The address of the picture. */
  url: string;
  textColor: 'BLACK' | 'RED';
  isNegativeFeedback: boolean;
}

const urlOf = (picture: string) => `${Config.FILES_URL}/images/review_stickers/${picture}.png`;

const positive = (text: string, picture: string): StickerInfo => ({
  title: 'POSITIVE_FEEDBACK',
  text,
  url: urlOf(picture),
  textColor: 'BLACK',
  isNegativeFeedback: false,
});

const negative = (text: string, picture: string): StickerInfo => ({
  title: 'NEGATIVE_FEEDBACK',
  text,
  url: urlOf(picture),
  textColor: 'RED',
  isNegativeFeedback: true,
});

/** The stickers with which customers rate a shop, by their names on the server. */
export const stickersInfo = {
  positive_great_service_of_shop: positive('Great Service of Shop', 'Service_positive'),
  positive_great_quality_of_products: positive('Great Quality of Products', 'Quality_positive'),
  positive_super_fast_delivery: positive('Superfast Delivery', 'Delivery_positive'),
  positive_super_fast_order_processing: positive('Superfast Order Processing', 'Processing_positive'),
  positive_exciting_offers: positive('Exciting Offers', 'Offers_positive'),
  positive_wide_variety_of_products: positive('Wide Variety of Products', 'Variety_positive'),
  positive_great_prices_of_products: positive('Great Prices of Products', 'Pricing_positive'),
  negative_bad_service_of_shop: negative('Bad Service of Shop', 'Service_negative'),
  negative_poor_quality_of_products: negative('Poor Quality of Products', 'Quality_negative'),
  negative_slow_order_processing_speed: negative('Slow Order Processing Speed', 'Processing_negative'),
  negative_no_availability_of_offers: negative('No Availability of Offers', 'Offers_negative'),
  negative_low_variety_of_products: negative('Low Variety of Products', 'Variety_negative'),
  negative_high_prices_of_products: negative('High Prices of Products', 'Pricing_negative'),
  negative_slow_order_delivery_speed: negative('Slow Order Delivery Speed', 'Delivery_negative'),
};

export type StickerKey = keyof typeof stickersInfo;
