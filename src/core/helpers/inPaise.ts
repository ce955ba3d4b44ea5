/** Amounts are added and compared in whole paise, because 99.9 + 20.2 isn't exactly 120.1 in floating point. */
export const inPaise = (rupees?: number | string | null) => Math.round((Number(rupees) || 0) * 100);
