import { path, type Query } from './http';
import { getStoreCode } from './requestHeaders';
import { sendSOA } from './services';

/** The coins of the chosen shop. */
export async function rewardsLoad<Wallet = unknown>(signal?: AbortSignal) {
  return sendSOA<Wallet>('GET', path`/store/wallet/${await getStoreCode()}`, { signal });
}

/** Earns coins for what the retailer did, or spends them on a reward: the code says which. */
export async function rewardsRedeem<Wallet = unknown>(body: { eventCode: string }) {
  return sendSOA<Wallet>('POST', path`/store/wallet/redeem/${await getStoreCode()}`, { body });
}

/** All transactions, or those of one `month` and `year`. */
export async function walletTransactions<Transactions = unknown>(query: Query = {}, signal?: AbortSignal) {
  const resource = path`/store/wallet/transactions/${await getStoreCode()}`;
  return sendSOA<Transactions>('GET', resource, { query, signal });
}
