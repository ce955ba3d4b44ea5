import { randomBytes } from 'node:crypto';

/** Returns consecutive numbers, so that ids of one kind are unique across all worlds. */
function counter(from: number) {
  let next = from;
  return () => next++;
}

/** For retailers created by tests. */
export const nextPhoneNumber = counter(9_100_000_001);
export const nextShopCode = counter(4_101);
export const nextRetailerId = counter(20_001);
export const nextOrderId = counter(4_031_001);
export const nextProductId = counter(500_001);
/** Ids of records that are only looked up in their own list. */
export const nextNumber = counter(1);

export const newToken = () => randomBytes(24).toString('hex');
