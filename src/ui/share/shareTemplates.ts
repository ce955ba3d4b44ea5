import { Config } from '@/core/config';
import { Kirovo } from '@/core/constants/Kirovo';
import { getAddressString } from '@/core/helpers/addresses';

/** A text to share. Messaging apps show words between asterisks in bold. */
export interface ShareMessage {
  message: string;
  /** Shared as the link that belongs to the text. */
  url?: string;
}

type Value = string | number | null | undefined;
type Fields<Name extends string> = { [field in Name]?: Value };

type Store = Fields<'displayName' | 'code' | 'website'>;
type Category = Fields<'displayName' | 'categoryId'>;
type Product = Fields<'displayName' | 'sellingPrice' | 'libraryProductId'>;
type Coupon = Fields<'couponCode' | 'campaignName' | 'description'>;
type FlashSaleItem = Fields<'displayName' | 'appExOfferAmount' | 'expiryDate'>;
type Post = Fields<'heading' | 'subHeading' | 'contentType' | 'url' | 'deeplink'>;
type Story = Fields<'heading' | 'subHeading' | 'video_url'>;
type Offer = Fields<'name'> & { store?: Fields<'displayName'> | null };
type Order = Fields<'orderId'> & {
  customer?: Fields<'name'> | null;
  deliveryDetails?: { deliveryAddress?: Parameters<typeof getAddressString>[0] } | null;
  payment?: Fields<'mode' | 'payableAmount'> | null;
};

/** A template tag that leaves out missing values, so that customers never see "undefined". */
function write(pieces: TemplateStringsArray, ...values: Value[]): string {
  return pieces.map((piece, index) => piece + (values[index] ?? '')).join('');
}

const say = (pieces: TemplateStringsArray, ...values: Value[]): ShareMessage => ({
  message: write(pieces, ...values),
});

/** What customers write, on one line and without the marks that messaging apps turn into bold words and the like. */
const plain = (words: Value) =>
  String(words ?? '')
    .replace(/[\s*_~`]+/g, ' ')
    .replaceAll(' ,', ',')
    .trim();

const id = (value: Value) => encodeURIComponent(value ?? '');

/** The page where customers order from the shop. */
export const shopPageLink = (store: Store, query = '') => `${Kirovo.storeAppLink}/${id(store.code)}?${query}`;

function categoryLink({ categoryId }: Category, store: Store, utm: string) {
  const type = id(String(categoryId ?? '').replaceAll('-', '_'));
  return `${Config.CONSUMER_APP_URL}product-list?key_category_type_id=${type}&key_store_id=${id(store.code)}&key_store_type_id=&${utm}`;
}

const productLink = ({ libraryProductId }: Product, store: Store, utm: string) =>
  `${Config.CONSUMER_APP_URL}product-landing?key_store_id=${id(store.code)}&key_product_id=${id(libraryProductId)}&${utm}`;

/** Invites to the customers' app. The link contains the campaign, so that downloads can be attributed. */
const getApp = (campaign: string) =>
  `Download the Kirovo app today: ${Config.APP_DOWNLOAD_LINK}/Dg5ou/${campaign}`;
const GET_APP = `Download the Kirovo app today: ${Kirovo.dynamicLink}`;

// Categories and products

export const productCategory = (category: Category, store: Store, utm = '') =>
  say`Buy ${category.displayName} products from ${store.displayName}\n${categoryLink(category, store, utm)}\n\n${getApp('atkt')}`;

export const productCategoryPreviwDesc = (category: Category, store: Store, utm = '') =>
  say`Buy ${category.displayName} products from ${store.displayName}\n${categoryLink(category, store, utm)}\n  \n${getApp('atkt')}`;

const buyProduct = (product: Product, store: Store) =>
  write`Buy ${product.displayName} from ${store.displayName} just @₹${product.sellingPrice}`;

export const product = (item: Product, store: Store, utm = '') =>
  say`${buyProduct(item, store)} ${productLink(item, store, utm)}\n\n${GET_APP}\n`;

export const productPreviewDesc = (item: Product, store: Store) => say`${buyProduct(item, store)}`;

// The shop

const iAmOnline = (store: Store) =>
  write`I am online. Order all your daily needs from my online shop ${store.displayName} on Kirovo.

Use coupon code 'KIROVO' for Rs. 35/- Off on your first order.

*Fastest delivery*
*Tonnes of offers and savings*
*Variety of products*`;

/** The link marks the visitor as brought by the shop. */
export const storeLink = (store: Store) =>
  say`${iAmOnline(store)}\n          \nVisit my website: ${Kirovo.allInOneLink}/ALsT/shops?store_id=${id(store.code)}\n\n${getApp('y3iv')}`;

export const storeLinkPreview = (store: Store, utm = '') =>
  say`${iAmOnline(store)}\n\nVisit my website: ${shopPageLink(store, utm)}\n\n${getApp('y3iv')}`;

export const businessCardMessage = (store: Store, utm = '') =>
  say`${iAmOnline(store)}\n\nVisit my website: ${shopPageLink(store, utm)}\n\n${getApp('rub2')}`;

export const qrCodeShare = (store: Store, utm = '') =>
  say`Welcome to *${store.displayName}*.

The shop is now online to cater to all your daily needs. Order online and get the order picked up or home-delivered at your convenience.

Don't forget to add shop offers and savings on products available on my online shop before you place an order.

Visit my Website: ${store.website ? `${store.website}?${utm}` : shopPageLink(store, utm)}`;

// Offers

const valueOffer = (offer: Offer) =>
  write`*EXCLUSIVE VALUE OFFER* at ${offer.store?.displayName}\n\n${offer.name}\n        \nHurry! Order Now!`;

export const freeGift = (offer: Offer, store: Store, utm = '') =>
  say`${valueOffer(offer)}\nVisit my website: ${shopPageLink(store, `key-store-is-on=true&${utm}`)}\n${GET_APP}`;

export const freeGiftOfferPreview = (offer: Offer) => say`${valueOffer(offer)}`;

const comboOffer = (offer: Offer) =>
  write`*EXCLUSIVE COMBO OFFER* at ${offer.store?.displayName}\n\n${offer.name}\n  \nHurry! Order Now!`;

export const bogo = (offer: Offer, store: Store, utm = '', extra = '') =>
  say`${comboOffer(offer)}\nVisit my website: ${shopPageLink(store, `${utm}&${extra}`)}\n${GET_APP}`;

export const bogoOfferPreview = (offer: Offer) => say`${comboOffer(offer)}`;

export const coupon = (offered: Coupon, store: Store, utm = '') =>
  say`Apply ${offered.couponCode} and ${offered.campaignName}\n\n${offered.description}\n\nVisit my website: ${shopPageLink(store, utm)}\n\n${getApp('uktz')}`;

export function couponPreviewDesc(offered: Coupon, store: Store, utm = '') {
  const description = offered.description ? `\n${offered.description}` : '';
  return say`Apply ${offered.couponCode} and ${offered.campaignName} ${description}\n  \nVisit my website: ${shopPageLink(store, utm)}\n\n${getApp('uktz')}`;
}

export const offerBanner = (text: Value, store: Store, utm = '') =>
  say`${text}\n\nVisit my website: ${shopPageLink(store, utm)}\n\n${getApp('gp0g')}`;

export const offerBannerPreview = (text: Value, store: Store, utm = '') =>
  say`${text}\n  \nVisit my website: ${shopPageLink(store, utm)}\n\n${getApp('gp0g')}`;

const flashSale = (item: FlashSaleItem, store: Store) =>
  write`Hurry Up! Flash Sale is live on Kirovo App. Get ${item.displayName} at price Rs. ${item.appExOfferAmount} from ${store.displayName}.`;

/** "Valid Upto Tue Dec 03 2024.", the last day of the reduced price. Empty if the item doesn't expire. */
function validUpto({ expiryDate }: FlashSaleItem): string {
  const end = new Date(expiryDate ?? Number.NaN).getTime();
  return Number.isNaN(end) ? '' : `Valid Upto ${new Date(end - 1).toDateString()}.`;
}

export const flashSaleContent = (item: FlashSaleItem, store: Store, utm = '', extra = '') =>
  say`${flashSale(item, store)} \n  ${validUpto(item)}\n\nClick Here: ${shopPageLink(store, `${utm}&${extra}`)}\n${GET_APP}`;

export const flashSaleMessagePreview = (item: FlashSaleItem, store: Store) =>
  say`${flashSale(item, store)}\n${validUpto(item)}`;

// Compliments

const orderFromMe = (store: Store, utm: string) =>
  `Get all your daily needs from my shop: ${shopPageLink(store, utm)}\n${GET_APP}`;

export const shareAggregatedSticker = (count: Value, stickerText: Value, store: Store, utm = '') =>
  say`I'm glad to share that I received *${count} ${String(stickerText ?? '').toUpperCase()}* compliments from my customers.\n\n${orderFromMe(store, utm)}`;

export const shareCustomerSticker = (reviewContent: Value, stickerText: Value, store: Store, utm = '') =>
  say`I'm glad to share that I received a compliment from my customer: *"${plain(reviewContent || stickerText)}"*\n\n${orderFromMe(store, utm)}`;

// Messages to delivery staff and other retailers

export function shareWithDeliveryBoy(order: Order, location: Value = '') {
  const { mode, payableAmount } = order.payment ?? {};
  const payment = mode === 'DIGITAL' ? 'Online Payment Received' : write`Collect: ₹${payableAmount}`;
  const address = plain(getAddressString(order.deliveryDetails?.deliveryAddress));
  return say`Order #${order.orderId}\n\n*${plain(order.customer?.name) || 'User'}*\n${address}\n${Kirovo.rxSupportNumber}\n\n${location && `Location: ${location}`}\n\n*${payment}*`;
}

export const feedShare = (post: Post) =>
  say`Checkout this post from Kirovo:\n\n*${post.heading}*\n${post.subHeading} ${post.contentType === 'VIDEO_POST' ? post.url : post.deeplink}`;

export const storyShare = (story: Story) =>
  say`Checkout this story from Kirovo:\n\n*${story.heading}*\n${story.subHeading} ${story.video_url}`;

export const inviteFriends = (): ShareMessage => ({
  message:
    'Banaiye apni khudki digital dukaan aur le jaiye apne business ko online. Download Kirovo Partner app',
  url: Kirovo.retailerDynamicLink,
});
