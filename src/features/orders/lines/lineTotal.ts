/** The price of all pieces of a line: in whole rupees, or with both digits of the paise. */
export function lineTotal({ sellingPrice, quantity }: { sellingPrice?: number | null; quantity: number }) {
  const paise = Math.round((sellingPrice ?? 0) * quantity * 100);
  return `₹${(paise / 100).toFixed(paise % 100 === 0 ? 0 : 2)}`;
}
