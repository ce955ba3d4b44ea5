import type { MonolithPage } from './pages';

/** A product that the marketplace sells cheaper for a while. */
export interface FlashSaleItem {
  appExId: string | number;
  displayName?: string | null;
  image?: string | null;
  mrp?: number | null;
  appExOfferAmount?: number | null;
  unitString?: string | null;
  expiryDate?: string | null;
}

/** A coupon that the marketplace pays for. The shop shares it. */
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

/** A text that lies over the picture of a share card. */
export interface CardTextField {
  text?: string | null;
  /** The text is fixed; otherwise the shop may change it. */
  isOption?: boolean;
  textLimit?: number | string | null;
  schema?: {
    fontStyle?: string | null;
    fontType?: string | null;
    fontSize?: string | null;
    color?: string | null;
  } | null;
}

/** A picture with a text that the marketplace prepares for the shop's customers. */
export interface OfferCard {
  uid: string;
  title?: string | null;
  /** CUSTOM: the shop adapts its texts first. REGULAR: it carries the shop's name. Others go as they are. */
  type?: 'CUSTOM' | 'REGULAR' | (string & {}) | null;
  text?: string | null;
  banner_image_url?: string | null;
  created_at?: string | null;
  expiryDate?: string | null;
  isNew?: boolean;
  /** Names of colours of the theme. */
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

/** For an order of at least the spend amount: a product for nothing, or money off. */
export interface ValueOffer extends StoredOffer {
  offerType: 'SPECIAL_SPEND_OFFER' | 'SPECIAL_VALUE_OFFER';
  image?: string | null;
  spendAmount: number;
  discountAmount?: number | null;
  offerRetailerProduct?: OfferProduct | null;
  activeStatus: boolean;
}

/** Two products at one price. */
export interface ComboOffer extends StoredOffer {
  offerType: 'SPECIAL_BOGO_OFFER';
  productImage1?: string | null;
  productImage2?: string | null;
  primaryRetailerProduct?: OfferProduct | null;
  offerRetailerProduct?: OfferProduct | null;
  /** The combo as a product of the shop; the offer is on while it is in stock. */
  retailerProduct?: {
    id: number;
    image?: string | null;
    sellingStores?: { sellingPrice: number; mrp: number; inStock: boolean }[] | null;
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

/** The kinds under which offers are created. They come back with `SPECIAL_` before them. */
export type ValueOfferKind = 'SPEND_OFFER' | 'VALUE_OFFER';
export type OfferKind = ValueOfferKind | 'BOGO_OFFER';

/** Rupees: the digits that were typed, or the number that was recommended. */
export type Amount = string | number;

/** The addresses of an offer's posters; empty where none was made. */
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
  /** Of a spend offer: the free product's MRP, and its id in the library. */
  productPrice?: number;
  libraryProductId?: number;
  /** Of a value offer. */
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

/** A spend or value offer that the marketplace proposes, ready to be taken over. */
export interface RecommendedValueOffer {
  id: number;
  /** Money off; otherwise a free product. */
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
  /** What the two usually cost together. */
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
