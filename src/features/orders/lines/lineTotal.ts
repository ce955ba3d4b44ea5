import { inPaise } from '@/core/helpers/inPaise';

/** The total price of a line, without decimals if it is a whole amount of rupees. */
export function lineTotal({ sellingPrice, quantity }: { sellingPrice?: number | null; quantity: number }) {
  const paise = inPaise((sellingPrice ?? 0) * quantity);
  return `₹${(paise / 100).toFixed(paise % 100 === 0 ? 0 : 2)}`;
}
