/*
 * Describes the data of a wholesale marketplace, where a retailer buys from brands. Products
 * become cart lines through `CartLineBody`, and the cart also takes an offer, a payment preference
 * and a delivery address. `PlacedBrandOrder` gives the order's number, `BrandOrder` is the short
 * form of an order and `BrandOrderDetails` the full one. Carts and orders share `CartProduct`,
 * `BrandOffer` and `LocationCopy`, so a change to one of these affects both. These are
 * compile-time shapes only: nothing here checks a response.
 */
import type { Id } from '@/core/api/services';

export interface Brand {
  id: number;
  businessName?: string | null;
  brandImage?: string | null;
  description?: string | null;
}

export interface BrandBanner {
  image?: string | null;
}

/** Amounts are in rupees, here and below. */
export interface BrandProduct {
  id: Id;
  brandId: Id;
  name?: string | null;
  imageUrl?: string | null;
  measurementValue?: string | null;
  measurementUnit?: string | null;
  retailPrice?: number | null;
  wholeSalePrice?: number | null;
  margin?: number | null;
  minimumOrderQuantity?: number | null;
}

/** A line of a cart or of an order. */
export interface CartProduct {
  productId: Id;
  quantity: number;
  name?: string | null;
  imageUrl?: string | null;
  image?: string | null;
  /** The `wholeSalePrice` of a product in a cart. */
  price?: number | null;
  /**
   * A cart line carries this figure in `price`, so code that handles both carts and orders has to
   * look at both fields.
   */
  wholeSalePrice?: number | null;
  retailPrice?: number | null;
  totalPrice?: number | null;
  measurementDisplayText?: string | null;
  minimumOrderQuantity?: number | null;
}

export interface BrandOffer {
  id: number;
  name?: string | null;
  image?: string | null;
  isApplied?: boolean;
}

/**
 * Has more values than the two ways to pay, and a cart may also hold null, so a check for `CASH`
 * alone doesn't imply that the rest is `DIGITAL`.
 */
export type PaymentPreference = 'CASH' | 'DIGITAL' | 'NOT DEFINED' | '';

export interface BrandCart {
  cartId: Id;
  /** Empty for an empty cart. */
  brand?: { id?: Id; name?: string | null } | null;
  cartProducts: CartProduct[];
  cartProductsCount?: number | null;
  amountPayable?: number | null;
  /** The minimum that has to be paid at once. */
  minOrderAmount?: number | null;
  billBeforeDiscount?: number | null;
  deliveryCharges?: { deliveryAmount?: number | null } | null;
  totalSavings?: number | null;
  availableOffers?: BrandOffer[] | null;
  paymentPreference?: PaymentPreference | null;
  deliveryAddress?: LocationCopy | null;
}

export interface CartLineBody {
  productId: Id;
  /** 0 removes the line. */
  quantity: number;
}

export interface CartOfferBody {
  offerId: number;
}

export interface CartPaymentBody {
  paymentPreference: PaymentPreference;
  /**
   * In rupees, unlike the `amount` of a `PaymentOrder`: 250 here corresponds to 25000 there.
   */
  initialPaymentAmount: number;
}

export type LocationText =
  | 'pincode'
  | 'address'
  | 'locality'
  | 'flatNumber'
  | 'buildingName'
  | 'streetName'
  | 'landmark'
  | 'city'
  | 'state'
  | 'country';

/**
 * All ten texts are required and can't be null, so the nullable fields of a `RetailerLocation`
 * need a fallback before they are sent. The coordinates may be null but can't be left out.
 */
export interface LocationBody extends Record<LocationText, string> {
  latitude: number | null;
  longitude: number | null;
  isDefault?: boolean;
}

/** A delivery address of the retailer. */
export interface RetailerLocation extends Partial<Record<LocationText, string | null>> {
  id: Id;
  googleAddress?: string | null;
  latitude?: number | null;
  longitude?: number | null;
  isDefault?: boolean;
}

/** The copy of a delivery address in a cart or an order. */
export interface LocationCopy extends Omit<RetailerLocation, 'id'> {
  /**
   * Replaces the `id` that `Omit` removes, so a copy can't be passed where a `RetailerLocation` is
   * required.
   */
  uid?: Id;
  localityName?: string | null;
}

/** The data that opens the payment gateway's checkout. */
export interface PaymentOrder {
  /** `amount` is in paise. */
  paymentDetails: { id: string; amount: number };
}

export interface PlacedBrandOrder {
  orderId: number;
  deliveryAddress?: LocationCopy | null;
}

interface OrderSide {
  identifier?: string | null;
  displayText?: string | null;
}

export interface BrandOrder {
  orderId: number;
  createdAt?: string | null;
  brand?: { name?: string | null; logoUrl?: string | null } | null;
  products?: { productId: Id; image?: string | null }[] | null;
  productCount?: number | null;
  payment?: { amountPayable?: number | null } | null;
  store_status?: OrderSide | null;
  brand_status?: OrderSide | null;
}

export interface TimelineStep {
  status?: 'DONE' | 'ACTIVE' | 'REJECT' | null;
  displayText?: string | null;
  modifiedAt?: string | null;
}

export type ReceiptType = 'ACCEPTED' | 'REJECTED';

export interface BrandOrderDetails {
  /**
   * Takes its type from the cart's brand, so it has no `logoUrl`, unlike the brand of a
   * `BrandOrder`.
   */
  brand?: BrandCart['brand'];
  productCount?: number | null;
  createdAt?: string | null;
  statusTimeline?: TimelineStep[] | null;
  brandStatus?: string | null;
  /**
   * `PENDING` exists only here; `ReceiptType` leaves it out.
   */
  storeStatus?: ReceiptType | 'PENDING' | null;
  orderMessage?: string | null;
  rejectReasons?: string[] | null;
  payment?: {
    mode?: string | null;
    billBeforeDiscount?: number | null;
    deliveryAmount?: number | null;
    overallDiscount?: number | null;
    amountPayable?: number | null;
    amountPaid?: number | null;
    amountPending?: number | null;
  } | null;
  /** The payment is overdue if this is 0 or missing. */
  completePaymentDueInDays?: number | null;
  retailerProducts?: CartProduct[] | null;
  appliedOffers?: BrandOffer[] | null;
  deliveryAddress?: LocationCopy | null;
}
