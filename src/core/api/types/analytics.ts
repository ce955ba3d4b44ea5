/** The records of the sales analytics. Amounts are in rupees. Any figure or list may be missing. */

type Figure = number | null;
type Words = string | null;

/** The start and end of a period, in milliseconds since 1970. */
export type AnalyticsRange = { startDate: number; endDate: number };

export interface AnalyticsList<Row> {
  /** The total number of rows, independent of the page size. */
  count?: Figure;
  results?: Row[] | null;
}

export interface OverallMetrics {
  totalVisitors?: Figure;
  totalSales?: Figure;
  totalOrders?: Figure;
}

export interface OrderMetrics {
  totalSales?: Figure;
  orderCount?: Figure;
  deliveredOrdersSales?: Figure;
  inProgressOrdersSales?: Figure;
  cancelledOrdersSales?: Figure;
  /** In per cent: 7.5 means 7.5 %. */
  rateOfCancellation?: Figure;
  salesLoss?: Figure;
  orderLoss?: Figure;
  customerLoss?: Figure;
  deliveredOrdersCount?: Figure;
  inProgressOrdersCount?: Figure;
  cancelledOrdersCount?: Figure;
  insights?: Words;
}

export interface VisitorsOfDay {
  date?: string | number | null;
  potentialSales?: Figure;
}

export interface OnlineVisitorsMetrics {
  totalVisitors?: Figure;
  /** The sales that these visitors could have brought. */
  potentialSales?: Figure;
  visitors?: VisitorsOfDay[] | null;
}

export interface PaymentModes {
  digitalOrders?: Figure;
  cashOrders?: Figure;
  digitalSales?: Figure;
  cashSales?: Figure;
}

export interface ProductCatalogue {
  totalProducts?: Figure;
  totalCategories?: Figure;
}

export interface AnalyticsCustomer {
  customerId: string;
  name?: Words;
  /** Identifies the customer when their orders are requested. */
  phoneNumber?: Words;
  profilePicture?: Words;
  orderCount?: Figure;
  /** The revenue of the orders. */
  revenueCount?: Figure;
  savings?: Figure;
}

export interface AnalyticsCancelledProduct {
  /** The shop's own id of the product. */
  productId: number;
  productName?: Words;
  productImage?: Words;
  /** The size of the pack, in `unitString`. */
  quantity?: Words;
  unitString?: Words;
  sellingPrice?: Figure;
  mrp?: Figure;
  mrpApplicable?: boolean | null;
  inStock?: boolean | null;
  /** `ARCHIVED` is no longer on sale. */
  status?: Words;
}

export interface AnalyticsProductStat {
  retailerProductId: number | string;
  libraryProductId?: number | string | null;
  image?: Words;
  displayName?: Words;
  /** The size of the pack with its unit. */
  unitString?: Words;
  yourPrice?: Figure;
  customerCount?: Figure;
  orderCount?: Figure;
  primaryCategory?: Words;
}

export interface AnalyticsCategoryStat {
  categoryCode: string;
  image?: Words;
  displayName?: Words;
  totalProducts?: Figure;
  soldProducts?: Figure;
  customerCount?: Figure;
  orderCount?: Figure;
  revenue?: Figure;
}

/** A product that sells well nearby but isn't in the shop. */
export interface AnalyticsPopularProduct {
  /** The library's id of the product, which is also that of its recommendation. */
  productId: number;
  image?: Words;
  displayName?: Words;
  mrp?: Figure;
  unitString?: Words;
}

export interface ShopOffersTotals {
  totalSales?: Figure;
  activeOffers?: Figure;
  totalRedemptions?: Figure;
}

/** The shop's offers of one kind. */
export interface AnalyticsOfferPerformance extends ShopOffersTotals {
  offers?: AnalyticsOfferStat[] | null;
}

export interface AnalyticsOfferStat {
  offerId: number | string;
  offerName?: Words;
  /** The two products of a combo; the capital letter is the server's. */
  image1?: Words;
  Image2?: Words;
  /** The product of any other offer. */
  image?: Words;
  sellingPrice?: Figure;
  mrp?: Figure;
  totalSales?: Figure;
  totalRedemptions?: Figure;
  activeStatus?: boolean | null;
  offerShareImageUrl?: Words;
}

/** The results of the offers that the marketplace pays for. */
export interface KirovoOfferMetrics {
  offerCreated?: Figure;
  discountAmount?: Figure;
  offerOrders?: Figure;
  revenueDueToOffers?: Figure;
  notificationAndMsgSend?: Figure;
  newCustomers?: Figure;
}

export interface BrandOfferDetails {
  overallContribution?: { customerUsingOffers?: Figure; savingDueToOffers?: Figure } | null;
  kirovoCoupon?: { sales?: Figure; savings?: Figure; noOfCouponsRedeemed?: Figure } | null;
  flashSale?: { savings?: Figure; totalRedemptions?: Figure; customerCount?: Figure } | null;
  scratchCard?: { customerCount?: Figure; savings?: Figure } | null;
}

export interface AnalyticsCoupon {
  couponId: number | string;
  couponCode?: Words;
  validTill?: Words;
  campaignName?: Words;
  description?: Words;
  totalSales?: Figure;
  totalSavings?: Figure;
  totalRedemptions?: Figure;
}
