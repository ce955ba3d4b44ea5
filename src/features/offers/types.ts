/** The offers of a shop as the marketplace keeps them. */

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
