/** A way to earn coins. */
export interface RewardTask {
  code: string;
  name?: string | null;
  description?: string | null;
  coin?: number | null;
  image?: string | null;
  /** False once the task is done. */
  is_applicable?: boolean;
  /** The route that a press opens. */
  routeName?: string | null;
}

/** A reward that can be bought with coins. */
export interface RewardItem {
  /** The `eventCode` that redeems the reward. */
  code: string;
  name?: string | null;
  /** A reward without a price can't be redeemed. */
  coin?: number | null;
  image?: string | null;
  redeemLimit?: number | null;
  /** False if the reward isn't available now, whatever the balance. */
  is_applicable?: boolean;
  isNew?: boolean;
}

export interface CoinTransaction {
  id: number | string;
  createdAt?: string | null;
  name?: string | null;
  /** `Credit` for earned coins. Anything else counts as spent. */
  type?: string | null;
  amount?: number | string | null;
}

export interface Wallet {
  balance?: number | null;
  creditEvents?: RewardTask[] | null;
  debitEvents?: RewardItem[] | null;
  transactions?: CoinTransaction[] | null;
}

/** The wallet's complete answer, as kept in the store. */
export interface Rewards {
  data: Wallet;
}
