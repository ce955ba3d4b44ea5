import { inPaise } from '@/core/helpers/inPaise';

type Price = number | string | null | undefined;

/** How many rupees a pack's price is below its MRP. 0 if it isn't, or if one of them is missing. */
export function savingOf({ mrp, sellingPrice }: { mrp?: Price; sellingPrice?: Price }): number {
  if (!mrp || !sellingPrice) return 0;
  const paise = inPaise(mrp) - inPaise(sellingPrice);
  return paise > 0 ? paise / 100 : 0;
}
