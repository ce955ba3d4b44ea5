const SUSPICIOUS_DISCOUNT_PERCENT = 65;

/** Whole paise, because rounding errors in rupees could miss a discount exactly at the limit. */
const paise = (rupees: string | number) => Math.round(Number(rupees) * 100);

/** Whether a variant's price is so far below its MRP that a digit may be missing. An empty price counts as 0. */
export function hasLowSellingPrice(variants: { mrp: string | number; sellingPrice: string | number }[]) {
  return variants.some(
    ({ mrp, sellingPrice }) =>
      (100 * (paise(mrp) - paise(sellingPrice))) / paise(mrp) >= SUSPICIOUS_DISCOUNT_PERCENT,
  );
}
