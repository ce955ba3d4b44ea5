type Price = number | string | null | undefined;

/** By how many rupees a pack is sold below its MRP, to the paisa; 0 when it isn't, or a price is missing. */
export function savingOf({ mrp, sellingPrice }: { mrp?: Price; sellingPrice?: Price }): number {
  if (!mrp || !sellingPrice) return 0;
  const paise = Math.round((Number(mrp) - Number(sellingPrice)) * 100);
  return paise > 0 ? paise / 100 : 0;
}
