import type { MonolithPage } from './pages';

/** A flash-sale product, which the marketplace sells cheaper for some time. */
export interface FlashSaleItem {
  appExId: string | number;
  displayName?: string | null;
  image?: string | null;
  mrp?: number | null;
  appExOfferAmount?: number | null;
  unitString?: string | null;
  expiryDate?: string | null;
}

/** A coupon that the marketplace pays for and the shop shares. */
export interface Coupon {
  couponId: string | number;
  couponCode: string;
  campaignName?: string | null;
  description?: string | null;
  validTill?: string | null;
  discountType?: 'amount' | 'percentage' | (string & {}) | null;
  discountValue?: number | null;
  maxDiscount?: number | null;
  minSpendAmount?: number | null;
  bannerImage?: string | null;
}

/** A text on the picture of a share card. */
export interface CardTextField {
  text?: string | null;
  /** Whether the text is fixed. Otherwise the shop can change it. */
  isOption?: boolean;
  textLimit?: number | string | null;
  schema?: {
    fontStyle?: string | null;
    fontType?: string | null;
    fontSize?: string | null;
    color?: string | null;
  } | null;
}

/** A share card: a picture with texts for the shop's customers. */
export interface OfferCard {
  uid: string;
  title?: string | null;
  /**
   * CUSTOM: the shop edits the texts first. REGULAR: the card shows the shop's name. Others are shared
   * unchanged.
   */
  type?: 'CUSTOM' | 'REGULAR' | (string & {}) | null;
  text?: string | null;
  banner_image_url?: string | null;
  created_at?: string | null;
  expiryDate?: string | null;
  isNew?: boolean;
  /** Colour names of the theme. */
  storeColorInfo?: { logo?: string | null; storeName?: string | null; storeAddress?: string | null } | null;
  headerOne?: CardTextField | null;
  headerTwo?: CardTextField | null;
  footer?: CardTextField | null;
}

/** A product in an offer. */
export interface OfferProduct {
  displayName: string | null;
  mrp: number;
  unit?: number | string | null;
  uom?: string | null;
  imageUrl?: string | null;
  libraryProductId: number;
  primaryCategoryId?: number | string | null;
}

interface StoredOffer {
  id: number;
  name: string | null;
  /** The picture that is shared with the offer. */
  offerShareImageUrl?: string | null;
  store?: { displayName?: string | null } | null;
}

/** An offer for orders above a minimum amount: a free product or a discount. */
export interface ValueOffer extends StoredOffer {
  offerType: 'SPECIAL_SPEND_OFFER' | 'SPECIAL_VALUE_OFFER';
  image?: string | null;
  spendAmount: number;
  discountAmount?: number | null;
  offerRetailerProduct?: OfferProduct | null;
  activeStatus: boolean;
}

/** Two products for one price. */
export interface ComboOffer extends StoredOffer {
  offerType: 'SPECIAL_BOGO_OFFER';
  productImage1?: string | null;
  productImage2?: string | null;
  primaryRetailerProduct?: OfferProduct | null;
  offerRetailerProduct?: OfferProduct | null;
  /** The combo as a product of the shop. The offer is on while this product is in stock. */
  retailerProduct?: {
    id: number;
    image?: string | null;
    sellingStores?: { sellingPrice: number; mrp: number; inStock: boolean }[] | null;
  } | null;
}

export type ShopOffer = ValueOffer | ComboOffer;

/** The offers for a query's `offerType`, which is one type or several separated by commas. */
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

/** The types for creating offers. The server returns them with the prefix `SPECIAL_`. */
export type ValueOfferKind = 'SPEND_OFFER' | 'VALUE_OFFER';
export type OfferKind = ValueOfferKind | 'BOGO_OFFER';

/** In rupees: the digits that the retailer typed, or the recommended number. */
export type Amount = string | number;

/** The addresses of an offer's posters. Empty for a poster that wasn't made. */
export interface OfferPosters {
  offerShareImageUrl: string;
  pushNotificationImage: string;
}

interface CreateBody extends OfferPosters {
  name: string;
  description: string;
  /** The offer that this one replaces. */
  previousOfferId?: number;
}

export interface ValueOfferCreateBody extends CreateBody {
  offerType: ValueOfferKind;
  spendAmount: Amount;
  image: string;
  /** For a spend offer: the MRP of the free product, and its id in the library. */
  productPrice?: number;
  libraryProductId?: number;
  /** For a value offer. */
  discountAmount?: Amount;
}

export interface ComboOfferCreateBody extends CreateBody {
  offerType: 'BOGO_OFFER';
  sellingPrice: Amount;
  productImage1: string;
  productImage2: string;
  unit: '1';
  uom: 'Units';
  category?: number | string;
  libraryProductId1: number;
  libraryProductId2: number;
}

export type OfferCreateBody = ValueOfferCreateBody | ComboOfferCreateBody;

export type OfferChange = { activeStatus: boolean } | { delete: true } | { offerShareImageUrl: string };

export type OfferChangeBody = Pick<ShopOffer, 'id' | 'offerType'> & OfferChange;

/** A spend or value offer that the marketplace recommends. */
export interface RecommendedValueOffer {
  id: number;
  /** Whether it is a discount. Otherwise it is a free product. */
  isValueOffer: boolean;
  /** The spend amount. */
  orderValue: number;
  discountValue?: number | null;
  orderValueString?: string | null;
  discountString?: string | null;
  productImage?: string | null;
  isAdded?: boolean | null;
  /** The free product, with the library's `id`. */
  spendOfferProductDetails?:
    | (Pick<OfferProduct, 'displayName' | 'mrp' | 'unit' | 'uom'> & { id: number })
    | null;
}

export interface RecommendedComboProduct extends Omit<OfferProduct, 'imageUrl' | 'libraryProductId'> {
  image?: string | null;
  library_product_id: number;
}

export interface RecommendedComboOffer {
  id: number;
  firstProductData?: RecommendedComboProduct | null;
  secondProductData?: RecommendedComboProduct | null;
  /** The usual price of both products together. */
  sellingPrice?: number | null;
  offerPrice: number;
  isAdded?: boolean | null;
}

export interface RecommendedOffers<Offer> {
  count: number;
  data: Offer[];
}

export interface FlashSaleRemovalBody {
  action: 'STOP_AND_CLEAR_FROM_CART';
}
