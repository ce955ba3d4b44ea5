/** Rounds an amount in rupees to two decimals, since sums of fractions are inexact. */
export const toPaisa = (amount: number) => Math.round(amount * 100) / 100;
