/** An amount in rupees without the dust that adding fractions leaves. */
export const toPaisa = (amount: number) => Math.round(amount * 100) / 100;
