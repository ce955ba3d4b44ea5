/** The total price of a line, without decimals if it is a whole amount of rupees. */
export function lineTotal({ sellingPrice, quantity }: { sellingPrice?: number | null; quantity: number }) {
  const paise = Math.round((sellingPrice ?? 0) * quantity * 100);
  return `₹${(paise / 100).toFixed(paise % 100 === 0 ? 0 : 2)}`;
}
