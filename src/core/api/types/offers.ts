import type { MonolithPage } from './pages';

/** A product that the marketplace sells cheaper for a while. */
export interface FlashSaleItem {
  appExId: string | number;
  displayName?: string;
  image?: string;
  mrp?: number;
  appExOfferAmount?: number;
  unitString?: string;
  expiryDate?: string;
}

/** A coupon that the marketplace pays for. The shop shares it. */
export interface Coupon {
  couponId: string | number;
  couponCode: string;
  campaignName?: string;
  description?: string;
  validTill?: string;
  discountType?: 'amount' | 'percentage' | (string & {});
  discountValue?: number;
  maxDiscount?: number;
  minSpendAmount?: number;
  bannerImage?: string;
}

/** A text that lies over the picture of a share card. */
export interface CardTextField {
  text?: string;
  /** The text is fixed; otherwise the shop may change it. */
  isOption?: boolean;
  textLimit?: number | string;
  schema?: { fontStyle?: string; fontType?: string; fontSize?: string; color?: string };
}

/** A picture with a text that the marketplace prepares for the shop's customers. */
export interface OfferCard {
  uid: string;
  title?: string;
  /** CUSTOM: the shop adapts its texts first. REGULAR: it carries the shop's name. Others go as they are. */
  type?: 'CUSTOM' | 'REGULAR' | (string & {});
  text?: string;
  banner_image_url?: string;
  created_at?: string;
  expiryDate?: string;
  isNew?: boolean;
  /** Names of colours of the theme. */
  storeColorInfo?: { logo?: string; storeName?: string; storeAddress?: string } | null;
  headerOne?: CardTextField;
  headerTwo?: CardTextField;
  footer?: CardTextField;
}

/** A product in an offer. */
export interface OfferProduct {
  displayName: string;
  mrp: number;
  unit?: number;
  uom?: string;
  imageUrl?: string;
  libraryProductId: number;
  primaryCategoryId?: number;
}

interface StoredOffer {
  id: number;
  name: string;
  /** The picture that is shared with the offer. */
  offerShareImageUrl?: string;
  store?: { displayName?: string } | null;
}

/** For an order of at least the spend amount: a product for nothing, or money off. */
export interface ValueOffer extends StoredOffer {
  offerType: 'SPECIAL_SPEND_OFFER' | 'SPECIAL_VALUE_OFFER';
  image?: string;
  spendAmount: number;
  discountAmount?: number | null;
  offerRetailerProduct?: OfferProduct | null;
  activeStatus: boolean;
}

/** Two products at one price. */
export interface ComboOffer extends StoredOffer {
  offerType: 'SPECIAL_BOGO_OFFER';
  productImage1?: string;
  productImage2?: string;
  primaryRetailerProduct?: OfferProduct | null;
  offerRetailerProduct?: OfferProduct | null;
  /** The combo as a product of the shop; the offer is on while it is in stock. */
  retailerProduct?: {
    id: number;
    image?: string;
    sellingStores?: { sellingPrice: number; mrp: number; inStock: boolean }[];
  } | null;
}

export type ShopOffer = ValueOffer | ComboOffer;

/** The offers that a query's `offerType` asks for: one type, or several with commas between them. */
export type OfferOf<Types> = Types extends `${infer First},${infer Others}`
  ? OfferOf<First> | OfferOf<Others>
  : Types extends ComboOffer['offerType']
    ? ComboOffer
    : Types extends ValueOffer['offerType']
      ? ValueOffer
      : ShopOffer;

export interface OfferPage<Offer = ShopOffer> extends MonolithPage<Offer> {
  hasNext?: boolean;
}

export interface FlashSaleRemovalBody {
  action: 'STOP_AND_CLEAR_FROM_CART';
}
