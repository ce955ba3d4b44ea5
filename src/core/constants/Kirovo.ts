import { Config } from '@/core/config';

const picture = (name: string) => `${Config.FILES_URL}/images/${name}.png`;

/** The brand's own pictures, links and phone numbers. */
export const Kirovo = {
  /** Placeholder for a product without a picture. */
  productPlaceholder: picture('product_placeholder'),
  /** Placeholder for a category without a picture. */
  categoryPlaceholder: picture('category_placeholder'),
  /** Shown by the payment gateway's checkout. */
  appIcon: picture('app_icon'),
  /** Placeholder for a delivery partner. */
  shadowFaxPlaceholder: picture('delivery_partner'),
  /** Without the country code. */
  supportNumber: Config.SUPPORT_NUMBER,
  /** With the area code. For pharmacies and their deliveries. */
  rxSupportNumber: Config.RX_SUPPORT_NUMBER,
  /** The address of the shops' pages for customers. "/" and the shop's code are appended. */
  storeAppLink: Config.STORE_APP_LINK,
  /** The download link of the customers' app. */
  dynamicLink: Config.DYNAMIC_LINK,
  /** The download link of this app. */
  retailerDynamicLink: Config.RETAILER_DYNAMIC_LINK,
  /** Opens the customers' app. */
  consumerApp: Config.CONSUMER_APP,
  /** The first part of links that record which share brought a customer. */
  allInOneLink: Config.ALL_IN_ONE_LINK,
  playStoreLink: Config.APP_STORE_URL,
};
