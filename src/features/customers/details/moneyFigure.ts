/** "₹125", "₹124.50", and dashes for nothing. */
export function moneyFigure(amount?: number | null): string {
  const value = Number(amount);
  if (!value) return '--';
  return `₹${Number.isInteger(value) ? value : value.toFixed(2)}`;
}
