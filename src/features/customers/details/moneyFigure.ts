/** "₹125", "₹124.50", and "--" for 0 or no amount. */
export function moneyFigure(amount?: number | null): string {
  const value = Number(amount);
  if (!value) return '--';
  return `₹${Number.isInteger(value) ? value : value.toFixed(2)}`;
}
