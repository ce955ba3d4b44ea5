/** Amounts are added in whole paise, because 99.9 + 20.2 isn't exactly 120.1 in floating point. */
export const inPaise = (rupees?: number | string | null) => Math.round((Number(rupees) || 0) * 100);

type Priced = { mrp?: number | null } | null | undefined;

export const totalMrp = (first: Priced, second: Priced) => (inPaise(first?.mrp) + inPaise(second?.mrp)) / 100;

export const difference = (amount?: number | string | null, less?: number | string | null) =>
  (inPaise(amount) - inPaise(less)) / 100;
