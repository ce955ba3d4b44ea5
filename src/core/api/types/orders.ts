/** The order records as the marketplace's servers send them. Amounts are rupees, dates ISO texts. */

export type OrderStatus =
  | 'READY FOR ORDER CREATION'
  | 'PENDING'
  | 'AWAITING PAYMENT'
  | 'IN MODIFICATION'
  | 'CHANGES ACCEPTED'
  | 'CHANGES REJECTED'
  | 'READY TO SHIP'
  | 'PACKED'
  | 'OUT FOR DELIVERY'
  | 'PICKED UP'
  | 'DELIVERED'
  | 'CANCELLED';

/** The delivery status is the order status, but some servers write this one value with an underscore. */
export type DeliveryStatus = OrderStatus | 'CHANGES_ACCEPTED';

export interface OrderCustomer {
  id?: number;
  name?: string;
  phoneNumber?: string;
  profileImage?: string;
}

/** `DIGITAL` is paid online; every other mode is collected from the customer. */
export type PaymentMode = 'DIGITAL' | 'CASH';
export type PaymentStatus = 'PAID' | 'PENDING';

/** One row of an order list. Some lists name the order `orderId` only, and date it `createdOn`. */
export interface OrderSummary {
  id?: number;
  orderId?: number;
  customer?: OrderCustomer;
  productCount?: number;
  totalBill?: number;
  payment?: { mode?: PaymentMode; status?: PaymentStatus; payableAmount?: number };
  /** `STORE PICKUP` is fetched by the customer; any other text is a delivery. */
  deliveryMode?: string;
  orderTag?: string;
  createdAt?: string;
  createdOn?: string;
  status?: OrderStatus;
  deliveryStatus?: DeliveryStatus;
  /** A second marker, such as `DELAYED`. */
  tag?: string;
  isBonusOrder?: boolean;
}

/** One order as the order endpoints answer it. */
export interface Order {
  orderId: number;
  status: OrderStatus;
  deliveryStatus?: DeliveryStatus;
  customer?: OrderCustomer;
  productCount?: number;
  totalBill?: number;
  createdAt?: string;
  orderTag?: string;
  isBonusOrder?: boolean;
  /** `STORE PICKUP` is fetched by the customer; any other text is a delivery. */
  productTransferMode?: string;
  payment?: OrderPayment;
  retailer_products?: OrderItem[];
  custom_products?: CustomOrderItem[];
  appliedOffers?: AppliedOffer[];
  isPrescription?: boolean;
  prescriptions?: Prescription[];
  specialInstructions?: SpecialInstructions | null;
  deliveryDetails?: DeliveryDetails | null;
  cancellationReason?: string;
  showSettlementDetails?: boolean;
  settlementStatus?: string;
  settlementPayableAmount?: number;
  settlementId?: number | null;
}

export interface OrderPayment {
  mode?: PaymentMode;
  status?: PaymentStatus;
  /** What is still to be collected from the customer when the payment is not digital. */
  payableAmount?: number;
  billBeforeDiscount?: number;
  valueOfferDiscount?: number;
  couponDiscount?: number;
  /** The delivery fee, with `distanceCharge` in it. */
  deliveryAmount?: number;
  distanceCharge?: number;
  /** What the delivery partner takes off the shop's earning. */
  thirdPartyDeliveryAmount?: number;
  platformFee?: { finalValueAndGst?: number } | null;
  totalEarning?: number;
}

export type OrderItemTag =
  'UNALTERED' | 'QUANTITY_ALTERED' | 'PRICE_ALTERED' | 'PRODUCT_REPLACED' | 'MARKED_UNSERVICEABLE';

/** One line of an order: a product of the shop. */
export interface OrderItem {
  retailerProductId: number;
  libraryProductId?: number;
  name?: string;
  displayName?: string;
  image?: string;
  /** A list of addresses, or a record whose values are the addresses. */
  relatedImages?: string[] | Record<string, string>;
  measurement?: { value?: number; unit?: string };
  measurementDisplayText?: string;
  mrp?: number;
  sellingPrice?: number;
  /** 0 means that the line is removed. */
  quantity: number;
  tag?: OrderItemTag;
  freeItem?: boolean;
  isAppExclusiveProduct?: boolean;
  isFlashSaleProduct?: boolean;
  isKirovoFundedOffer?: boolean;
  /** On a line that the retailer put in the place of the one before it: the shop's product that it replaces. */
  oldRetailerProductId?: number;
}

/** An item that the customer wrote in words. */
export interface CustomOrderItem {
  retailerProductId: number;
  name?: string;
  displayName?: string;
  image?: string;
  /** The picture that the retailer took. */
  url?: string;
  measurement?: string;
  unitString?: string;
  /** Absent or 0 until the retailer prices the item. */
  sellingPrice?: number;
  /** 0 means that the item is removed. */
  quantity: number;
}

export interface AppliedOffer {
  id: number;
  offerType: 'VALUE_OFFER' | 'SPECIAL_SPEND_OFFER';
  appliedStatus?: boolean;
  name?: string;
  image?: string;
}

export interface Prescription {
  id: number | string;
  url: string;
}

export interface SpecialInstructions {
  textNote?: string | null;
  images?: string[] | null;
  /** Address of the recorded voice note. */
  VoiceData?: string | null;
}

export interface DeliveryDetails {
  isDeliveredByPartner?: boolean;
  deliveryAddress?: DeliveryAddress | null;
  deliveryPartnerDetails?: DeliveryPartnerDetails | null;
}

export interface DeliveryAddress {
  flatNumber?: string;
  buildingName?: string;
  streetName?: string;
  localityName?: string;
  landmark?: string;
  googleAddress?: string;
  location?: { latitude: number; longitude: number } | null;
}

export type DeliveryPartnerStatus =
  'NOT_SERVICEABLE' | 'IN_PROGRESS' | 'SUCCESS' | 'SEARCHING_FOR_RIDER' | 'FAILED' | 'RETRY';

/** How far the delivery partner is with an order. Without a `status` the partner has not been asked yet. */
export interface DeliveryPartnerDetails {
  status?: DeliveryPartnerStatus;
  response?: {
    orderDeliveryStatus?: string;
    riderName?: string;
    /** Without the country code. */
    riderPhoneNumber?: string;
    riderETA?: { sellerETA?: string };
    trackURL?: string;
  };
}

/** The order in the main service's form, as `order` answers a PATCH: lines and partner lie at the top. */
export interface MonolithOrder extends Omit<Order, 'retailer_products' | 'custom_products'> {
  orderItems?: OrderItem[];
  customOrderItems?: CustomOrderItem[];
  deliveryPartnerDetails?: DeliveryPartnerDetails | null;
}

/** A product that the search of an order offers. */
export interface SearchProduct extends SearchProductVariant {
  libraryProductId: number;
  name?: string;
  displayName?: string;
  image?: string;
  imageUrl?: string;
  variants?: ShopVariant[];
  /** Set: the shop sells it already. Not set: it has to be requested for the shop first. */
  inVoluntary?: boolean;
}

export interface SearchProductVariant {
  retailerProductId?: number;
  unit?: number | string;
  uom?: string;
  sellingPrice?: number;
  mrp?: number;
}

/** One that the shop sells already. */
export type ShopVariant = SearchProductVariant & { retailerProductId: number };

/** A product that the retailer chose in the search. By then the shop sells it. */
export type PickedProduct = SearchProduct & ShopVariant;

/** What a modification sends: every line, changed or not, and every written item. */
export interface ModifyOrderBody {
  retailerProducts: {
    retailerProductId: number;
    quantity: number;
    sellingPrice?: number;
    oldRetailerProductId?: number;
  }[];
  customRetailerProducts: { customProductId: number; quantity: number; sellingPrice?: number }[];
}

export interface RejectOrderBody {
  /** The value of a listed reason, or `OTHER`. */
  cancelReason: string;
  otherReasonText?: string;
}

/** Library ids of a replaced product and of the one that replaces it. */
export interface ReplacementPair {
  originalId: number;
  replaceId: number;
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

export interface ReplacementsBody {
  orderId: number;
  data: ReplacementPair[];
}

/** Takes the delivery back from the partner, or lets the search for one go on. */
export type OrderDeliveryBody =
  | { action: 'PATCH_ORDER_DELIVERED_BY'; body: { isDeliveredByPartner: boolean } }
  | { action: 'SCHEDULE_JOB_TO_ASSIGN_DELIVERY_PARTNER'; body: Record<string, never> };
