/** The records of orders. Amounts are in rupees, dates are ISO texts. */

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

/** The same as the order's status, except that some servers write this value with an underscore. */
export type DeliveryStatus = OrderStatus | 'CHANGES_ACCEPTED';

export interface OrderCustomer {
  id?: number;
  name?: string | null;
  phoneNumber?: string | null;
  profileImage?: string | null;
}

/** `DIGITAL` is paid online. For any other mode the shop collects the money. */
export type PaymentMode = 'DIGITAL' | 'CASH';
export type PaymentStatus = 'PAID' | 'PENDING';

/**
 * An order in a list. Some lists have only `orderId` instead of `id`, and `createdOn` instead of `createdAt`.
 */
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
  /** A second tag, such as `DELAYED`. */
  tag?: string | null;
  isBonusOrder?: boolean;
}

/** A single order. */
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
  /** The amount to collect from the customer, unless the payment is digital. */
  payableAmount?: number | null;
  billBeforeDiscount?: number | null;
  valueOfferDiscount?: number | null;
  couponDiscount?: number | null;
  /** The delivery fee, including `distanceCharge`. */
  deliveryAmount?: number | null;
  distanceCharge?: number | null;
  /** The delivery partner's fee, which is deducted from the shop's earning. */
  thirdPartyDeliveryAmount?: number | null;
  platformFee?: { finalValueAndGst?: number | null } | null;
  totalEarning?: number | null;
}

export type OrderItemTag =
  'UNALTERED' | 'QUANTITY_ALTERED' | 'PRICE_ALTERED' | 'PRODUCT_REPLACED' | 'MARKED_UNSERVICEABLE';

/** A line of an order: a product of the shop. */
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
  /** On a replacement, which follows the line that it replaces: the id of the replaced product. */
  oldRetailerProductId?: number;
}

/** A custom item, which the customer described in words. */
export interface CustomOrderItem {
  retailerProductId: number;
  name?: string | null;
  displayName?: string | null;
  image?: string | null;
  /** The picture that the retailer added. */
  url?: string | null;
  measurement?: string | null;
  unitString?: string | null;
  /** Missing or 0 until the retailer sets a price. */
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

/** The state of the delivery partner. Without a `status` no partner was requested yet. */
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

/** An order in the format of the main server, which has the lines and the partner at the top level. */
export interface MonolithOrder extends Omit<Order, 'retailer_products' | 'custom_products'> {
  orderItems?: OrderItem[] | null;
  customOrderItems?: CustomOrderItem[] | null;
  deliveryPartnerDetails?: DeliveryPartnerDetails | null;
}

/** A result of an order's product search. */
export interface SearchProduct extends SearchProductVariant {
  libraryProductId: number;
  name?: string | null;
  displayName?: string | null;
  image?: string | null;
  imageUrl?: string | null;
  variants?: ShopVariant[] | null;
  /** Whether the shop already sells the product. Otherwise it has to be added to the shop first. */
  inVoluntary?: boolean;
}

export interface SearchProductVariant {
  retailerProductId?: number;
  unit?: number | string | null;
  uom?: string | null;
  sellingPrice?: number | null;
  mrp?: number | null;
}

/** A pack that the shop already sells. */
export type ShopVariant = SearchProductVariant & { retailerProductId: number };

/** The product that the retailer picked in the search. The shop sells it by now. */
export type PickedProduct = SearchProduct & ShopVariant;

/** The body of a modification. It contains all lines and custom items, including unchanged ones. */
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

/** The library ids of a replaced product and of its replacement. */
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

/** Lets the shop deliver the order itself, or continues the search for a partner. */
export type OrderDeliveryBody =
  | { action: 'PATCH_ORDER_DELIVERED_BY'; body: { isDeliveredByPartner: boolean } }
  | { action: 'SCHEDULE_JOB_TO_ASSIGN_DELIVERY_PARTNER'; body: Record<string, never> };
