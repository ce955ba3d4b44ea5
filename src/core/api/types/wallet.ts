/** A way to earn coins. */
export interface RewardTask {
  code: string;
  name?: string | null;
  description?: string | null;
  coin?: number | null;
  image?: string | null;
  /** False once it is done. */
  is_applicable?: boolean;
  /** The route that a tap opens. */
  routeName?: string | null;
}

/** Something that coins buy. */
export interface RewardItem {
  /** The `eventCode` that redeems it. */
  code: string;
  name?: string | null;
  /** Without a price it can't be had. */
  coin?: number | null;
  image?: string | null;
  redeemLimit?: number | null;
  /** False when it cannot be had now, whatever the balance. */
  is_applicable?: boolean;
  isNew?: boolean;
}

export interface CoinTransaction {
  id: number | string;
  createdAt?: string | null;
  name?: string | null;
  /** `Credit` for coins earned; anything else counts as spent. */
  type?: string | null;
  amount?: number | string | null;
}

export interface Wallet {
  balance?: number | null;
  creditEvents?: RewardTask[] | null;
  debitEvents?: RewardItem[] | null;
  transactions?: CoinTransaction[] | null;
}

/** The wallet's whole answer, as the store keeps it. */
export interface Rewards {
  data: Wallet;
}
