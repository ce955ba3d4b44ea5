/** A shop that this one has recommended to the marketplace. */
export interface ShopReferral {
  id: number | string;
  shopName?: string | null;
  /** `Waiting`, `Done`, `Rejected`, or another text, shown as it comes. */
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
  /** The `displayName` of a kind of shop. */
  shopCategory: string;
  name: string;
  shopName: string;
}
