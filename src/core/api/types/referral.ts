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
