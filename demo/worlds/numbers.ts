import { randomBytes } from 'node:crypto';

/** Gives one number after the other, so that no two records of a kind share an id, in whichever world. */
function counter(from: number) {
  let next = from;
  return () => next++;
}

/** For the retailers that tests make up. */
export const nextPhoneNumber = counter(9_100_000_001);
export const nextShopCode = counter(4_101);
export const nextRetailerId = counter(20_001);
export const nextOrderId = counter(4_031_001);
export const nextProductId = counter(500_001);
/** For everything that is only ever looked up in its own list. */
export const nextNumber = counter(1);

export const newToken = () => randomBytes(24).toString('hex');
