import { inPaise } from '@/core/helpers/inPaise';

const SUSPICIOUS_DISCOUNT_PERCENT = 65;

/** Whether a variant's price is so far below its MRP that a digit may be missing. An empty price counts as 0. */
export function hasLowSellingPrice(variants: { mrp: string | number; sellingPrice: string | number }[]) {
  return variants.some(
    ({ mrp, sellingPrice }) =>
      (100 * (inPaise(mrp) - inPaise(sellingPrice))) / inPaise(mrp) >= SUSPICIOUS_DISCOUNT_PERCENT,
  );
}
