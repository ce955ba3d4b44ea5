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
  name?: string | null;
  phoneNumber?: string | null;
  profileImage?: string | null;
}

/** `DIGITAL` is paid online; every other mode is collected from the customer. */
export type PaymentMode = 'DIGITAL' | 'CASH';
export type PaymentStatus = 'PAID' | 'PENDING';

/** One row of an order list. Some lists name the order `orderId` only, and date it `createdOn`. */
export interface OrderSummary {
  id?: number;
  orderId?: number;
  customer?: OrderCustomer | null;
  productCount?: number | null;
  totalBill?: number | null;
  payment?: {
    mode?: PaymentMode | null;
    status?: PaymentStatus | null;
    payableAmount?: number | null;
  } | null;
  /** `STORE PICKUP` is fetched by the customer; any other text is a delivery. */
  deliveryMode?: string | null;
  orderTag?: string | null;
  createdAt?: string | null;
  createdOn?: string | null;
  status?: OrderStatus | null;
  deliveryStatus?: DeliveryStatus | null;
  /** A second marker, such as `DELAYED`. */
  tag?: string | null;
  isBonusOrder?: boolean;
}

/** One order as the order endpoints answer it. */
export interface Order {
  orderId: number;
  status: OrderStatus;
  deliveryStatus?: DeliveryStatus | null;
  customer?: OrderCustomer | null;
  productCount?: number | null;
  totalBill?: number | null;
  createdAt?: string | null;
  orderTag?: string | null;
  isBonusOrder?: boolean;
  /** `STORE PICKUP` is fetched by the customer; any other text is a delivery. */
  productTransferMode?: string | null;
  payment?: OrderPayment | null;
  retailer_products?: OrderItem[] | null;
  custom_products?: CustomOrderItem[] | null;
  appliedOffers?: AppliedOffer[] | null;
  isPrescription?: boolean;
  prescriptions?: Prescription[] | null;
  specialInstructions?: SpecialInstructions | null;
  deliveryDetails?: DeliveryDetails | null;
  cancellationReason?: string | null;
  showSettlementDetails?: boolean;
  settlementStatus?: string | null;
  settlementPayableAmount?: number | null;
  settlementId?: number | null;
}

export interface OrderPayment {
  mode?: PaymentMode | null;
  status?: PaymentStatus | null;
  /** What is still to be collected from the customer when the payment is not digital. */
  payableAmount?: number | null;
  billBeforeDiscount?: number | null;
  valueOfferDiscount?: number | null;
  couponDiscount?: number | null;
  /** The delivery fee, with `distanceCharge` in it. */
  deliveryAmount?: number | null;
  distanceCharge?: number | null;
  /** What the delivery partner takes off the shop's earning. */
  thirdPartyDeliveryAmount?: number | null;
  platformFee?: { finalValueAndGst?: number | null } | null;
  totalEarning?: number | null;
}

export type OrderItemTag =
  'UNALTERED' | 'QUANTITY_ALTERED' | 'PRICE_ALTERED' | 'PRODUCT_REPLACED' | 'MARKED_UNSERVICEABLE';

/** One line of an order: a product of the shop. */
export interface OrderItem {
  retailerProductId: number;
  libraryProductId?: number;
  name?: string | null;
  displayName?: string | null;
  image?: string | null;
  /** A list of addresses, or a record whose values are the addresses. */
  relatedImages?: string[] | Record<string, string> | null;
  measurement?: { value?: number | null; unit?: string | null } | null;
  measurementDisplayText?: string | null;
  mrp?: number | null;
  sellingPrice?: number | null;
  /** 0 means that the line is removed. */
  quantity: number;
  tag?: OrderItemTag | null;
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
  name?: string | null;
  displayName?: string | null;
  image?: string | null;
  /** The picture that the retailer took. */
  url?: string | null;
  measurement?: string | null;
  unitString?: string | null;
  /** Absent or 0 until the retailer prices the item. */
  sellingPrice?: number | null;
  /** 0 means that the item is removed. */
  quantity: number;
}

export interface AppliedOffer {
  id: number;
  offerType: 'VALUE_OFFER' | 'SPECIAL_SPEND_OFFER';
  appliedStatus?: boolean;
  name?: string | null;
  image?: string | null;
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
  flatNumber?: string | null;
  buildingName?: string | null;
  streetName?: string | null;
  localityName?: string | null;
  landmark?: string | null;
  googleAddress?: string | null;
  location?: { latitude: number; longitude: number } | null;
}

export type DeliveryPartnerStatus =
  'NOT_SERVICEABLE' | 'IN_PROGRESS' | 'SUCCESS' | 'SEARCHING_FOR_RIDER' | 'FAILED' | 'RETRY';

/** How far the delivery partner is with an order. Without a `status` the partner has not been asked yet. */
export interface DeliveryPartnerDetails {
  status?: DeliveryPartnerStatus | null;
  response?: {
    orderDeliveryStatus?: string | null;
    riderName?: string | null;
    /** Without the country code. */
    riderPhoneNumber?: string | null;
    riderETA?: { sellerETA?: string | null } | null;
    trackURL?: string | null;
  } | null;
}

/** The order in the main service's form, as `order` answers a PATCH: lines and partner lie at the top. */
export interface MonolithOrder extends Omit<Order, 'retailer_products' | 'custom_products'> {
  orderItems?: OrderItem[] | null;
  customOrderItems?: CustomOrderItem[] | null;
  deliveryPartnerDetails?: DeliveryPartnerDetails | null;
}

/** A product that the search of an order offers. */
export interface SearchProduct extends SearchProductVariant {
  libraryProductId: number;
  name?: string | null;
  displayName?: string | null;
  image?: string | null;
  imageUrl?: string | null;
  variants?: ShopVariant[] | null;
  /** Set: the shop sells it already. Not set: it has to be requested for the shop first. */
  inVoluntary?: boolean;
}

export interface SearchProductVariant {
  retailerProductId?: number;
  unit?: number | string | null;
  uom?: string | null;
  sellingPrice?: number | null;
  mrp?: number | null;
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
    sellingPrice?: number | null;
    oldRetailerProductId?: number;
  }[];
  customRetailerProducts: { customProductId: number; quantity: number; sellingPrice?: number | null }[];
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
  newOrders?: number | null;
  inProgress?: number | null;
  closed?: number | null;
  total?: number | null;
  pendingSettlementAmount?: number | null;
  tatBreached?: number | null;
  firstTestOrder?: { orderId: number | string }[] | string | null;
}

export interface ReplacementsBody {
  orderId: number;
  data: ReplacementPair[];
}

/** Takes the delivery back from the partner, or lets the search for one go on. */
export type OrderDeliveryBody =
  | { action: 'PATCH_ORDER_DELIVERED_BY'; body: { isDeliveredByPartner: boolean } }
  | { action: 'SCHEDULE_JOB_TO_ASSIGN_DELIVERY_PARTNER'; body: Record<string, never> };
