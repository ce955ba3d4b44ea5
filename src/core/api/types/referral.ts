/** A shop that this shop has referred to the marketplace. */
export interface ShopReferral {
  id: number | string;
  shopName?: string | null;
  /** `Waiting`, `Done` or `Rejected`. Any other text is shown as it is. */
  status?: string | null;
}

export interface ShopReferrals {
  count: number;
  results: ShopReferral[];
}

export interface ReferralBody {
  /** The code of the shop that refers. */
  shopId: string;
  phoneNumber: string;
  /** The `displayName` of a shop category. */
  shopCategory: string;
  name: string;
  shopName: string;
}
