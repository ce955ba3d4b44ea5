const SUSPICIOUS_DISCOUNT_PERCENT = 65;

/** Whole paise, so that a discount of exactly that much isn't lost to rounding. */
const paise = (rupees: string | number) => Math.round(Number(rupees) * 100);

/** Whether some variant is sold so far below its MRP that a digit may be missing. An empty price reads as 0. */
export function hasLowSellingPrice(variants: { mrp: string | number; sellingPrice: string | number }[]) {
  return variants.some(
    ({ mrp, sellingPrice }) =>
      (100 * (paise(mrp) - paise(sellingPrice))) / paise(mrp) >= SUSPICIOUS_DISCOUNT_PERCENT,
  );
}
