import { Config } from '@/core/config';

const picture = (name: string) => `${Config.FILES_URL}/images/${name}.png`;

/** The brand's own pictures, links and phone numbers. */
export const Kirovo = {
  /** Stands for a product without a picture. */
  productPlaceholder: picture('product_placeholder'),
  /** Stands for a category without a picture. */
  categoryPlaceholder: picture('category_placeholder'),
  /** Shown by the payment gateway's checkout. */
  appIcon: picture('app_icon'),
  /** Stands for a delivery partner. */
  shadowFaxPlaceholder: picture('delivery_partner'),
  /** Without the country's code. */
  supportNumber: Config.SUPPORT_NUMBER,
  /** With its area code. For pharmacies and whoever delivers for them. */
  rxSupportNumber: Config.RX_SUPPORT_NUMBER,
  /** A shop's page for customers is this, "/" and the shop's code. */
  storeAppLink: Config.STORE_APP_LINK,
  /** Where customers get their app. */
  dynamicLink: Config.DYNAMIC_LINK,
  /** Where retailers get this app. */
  retailerDynamicLink: Config.RETAILER_DYNAMIC_LINK,
  /** Opens the customers' app. */
  consumerApp: Config.CONSUMER_APP,
  /** Begins the links that tell which share brought a customer. */
  allInOneLink: Config.ALL_IN_ONE_LINK,
  playStoreLink: Config.APP_STORE_URL,
};
