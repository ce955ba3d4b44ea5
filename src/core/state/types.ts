/** The shared records as the marketplace's servers send them. Fields keep the servers' names. */

/** One of the shops of the signed-in retailer, from the sign-in answer. */
export interface Shop {
  code: string | number;
  store_name?: string;
  store_type?: number | string;
  phone_number?: string | number;
  alternatePhoneNumber?: string;
  whatsappNumber?: string;
  address?: { street_address?: string; zip_code?: string | number };
}

export interface SetupStages {
  deliveryDetail?: boolean;
  bankDetail?: boolean;
  businessDetail?: boolean;
  productAdd?: boolean;
  customerAdd?: boolean;
}

/** The KYC part of the profile; the onboarding form knows its fields. */
export interface Kyc {
  status?: string;
  [field: string]: unknown;
}

/** The chosen shop. A new shop lacks most of this, so everything but the code may be absent. */
export interface Profile {
  code: string | number;
  displayName?: string;
  ownerName?: string;
  phoneNumber?: string | number;
  email?: string;
  whatsappNumber?: string;
  isWhatsappNotificationOpted?: boolean;
  whatsappNumberValidityReason?: string;
  alternatePhoneNumber?: string;
  additionalNumber?: string;
  website?: string;
  storeType?: { id: number; displayName: string } | null;
  language_selected?: string;
  address?: string;
  completeAddress?: string;
  buildingName?: string;
  streetName?: string;
  landmark?: string;
  locality?: string;
  city?: string;
  pinCode?: string;
  country?: string;
  latitude?: number | string;
  longitude?: number | string;
  storeAddress?: unknown;
  setupStages?: SetupStages;
  setupCompleted?: boolean;
  onHomeDelivery?: boolean;
  isDelivering?: boolean;
  isDelivering24hrs?: boolean;
  deliveryTiming?: unknown;
  isDeliverySupportOpted?: boolean;
  deliveryRadii?: { radius: number; amount: number }[];
  homeDeliveryMinAmount?: number;
  movSuggested?: number;
  minDeliveryPenalty?: number;
  deliveryClass?: string;
  nonServiceableAreasPolygons?: unknown[];
  averageDeliveryTime?: number;
  shopLogo?: string;
  shopImagePlaceholder?: string;
  image?: string;
  rating?: number;
  ratingsCount?: number;
  createdOn?: string;
  isDelistedStore?: boolean;
  isPermanentlyClosed?: boolean;
  hasDemoTestOrder?: boolean;
  newFeedAvailable?: boolean;
  bdeLead?: unknown;
  /** The owner's document, once the server has found it in order. */
  autoVerification?: { verified?: boolean; kycType?: string; photo?: string } | null;
  paymentMode?: string;
  isFraud?: boolean;
  knownRetailer?: boolean;
  isTestStore?: boolean;
  assignedRam?: unknown;
  kyc?: Kyc | null;
  account?: { vpaDetails?: unknown; [field: string]: unknown } | null;
  [field: string]: unknown;
}

export interface OrderCountStats {
  newOrders?: number;
  inProgress?: number;
  closed?: number;
  total?: number;
  pendingSettlementAmount?: number;
  tatBreached?: number;
  firstTestOrder?: { orderId: number | string }[] | string;
}

/** A page of a list of the main service: all there are, and the rows of this page. */
export interface MonolithPage<T> {
  count: number;
  results: T[];
  next?: string | null;
}

/** A page of a list of the newer services; `next` is the path of the next one, absent on the last. */
export interface SOAPage<T> {
  data: T[];
  next?: string | null;
}

/** The coins toast. */
export interface RewardActionData {
  value: number;
  type: 'Credit' | 'Debit';
}

/** Progress through the coach marks of one screen. */
export interface CoachMarkEntry {
  count: number;
  lastCheck: number | string | null;
}

/** A product of the shop. The catalogue knows its other fields. */
export interface StoreProductEntry {
  id: string | number;
  mrp?: number;
  sellingPrice?: number;
  inStock?: boolean;
  variants?: unknown[];
  [field: string]: unknown;
}

/** The products of one category, in groups. */
export interface ProductOverview {
  results: { products: StoreProductEntry[]; [field: string]: unknown }[];
  [field: string]: unknown;
}

export interface Story {
  id: string | number;
  isNew?: boolean;
  isSeen?: boolean;
  heading?: string;
  subHeading?: string;
  video_url?: string;
  [field: string]: unknown;
}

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

/** What a customer thinks of the shop. */
export interface StoreReview {
  id: string | number;
  customer_name: string;
  customer_image_url?: string | null;
  created_at: string;
  /** The stars, 1 to 5. */
  rating: number;
  content?: string | null;
  /** Keys of `stickersInfo`; a newer one may be unknown there. */
  sticker?: string[] | null;
}

/** A banner of the shop's home. */
export interface HomeBanner {
  uid: string;
  banner_image_url: string;
  deep_link?: string;
  banner_type?: string;
}

export interface Rewards {
  data?: { balance?: number; [field: string]: unknown };
  [field: string]: unknown;
}

/** What there is to tell about the shop's catalogue. */
export interface CatalogueSyncMeta {
  /** The marketplace keeps the prices up to date; otherwise the shop does. */
  isSmartCatalogue?: boolean;
  totalPriceUpdatedNumber?: number;
  priceUpdateDays?: number;
  lastUpdatedDate?: string | null;
  showMessage?: boolean;
  showDetailNudge?: boolean;
  categories?: { categoryCode: string | number; name: string; count: number }[];
}

export interface RecommendationStats {
  productRecommendationCount?: number;
  priceRecommendationCount?: number;
  [field: string]: unknown;
}

type Row = Record<string, unknown>;

export type CoachMarks = Record<string, CoachMarkEntry>;

/** Text key to the text of each language. */
export type Strings = Record<string, Partial<Record<string, string>>>;

export type RequestFlags = Record<string, boolean>;

/** The app-wide slice. "Empty" is null; a screen tests for it before use. */
export interface MainState {
  language: string;
  requestsProcessing: RequestFlags;
  requestsFailure: RequestFlags;
  /** Not empty means signed in. */
  stores: Shop[] | null;
  profile: Profile | null;
  orderStats: null;
  orderCountStats: OrderCountStats | null;
  /** Category id to that category's overview. */
  productOverview: Record<string, ProductOverview>;
  archivedProducts: MonolithPage<StoreProductEntry> | null;
  recommendationStats: RecommendationStats | null;
  storeProducts: MonolithPage<StoreProductEntry> | null;
  storeCategories: Row[] | null;
  storeReviews: StoreReview[] | null;
  Strings: Strings | null;
  addedProductCount: number;
  coachMarks: CoachMarks | null;
  coupons: MonolithPage<Coupon> | null;
  banners: HomeBanner[] | null;
  offerBanners: OfferCard[] | null;
  stories: { results: Story[]; [field: string]: unknown } | null;
  flashSale: MonolithPage<FlashSaleItem> | null;
  catalogueSyncMeta: CatalogueSyncMeta | null;
  rewards: Rewards | null;
  rewardActionData: RewardActionData | null;
  /** Count sign-outs, and switches of shop: an answer from before the last one belongs to nobody. */
  signOuts: number;
  shopChanges: number;
}
