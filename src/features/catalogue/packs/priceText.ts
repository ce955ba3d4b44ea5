/** A price as the text of its field. It is rounded, because the field accepts no typing after a third decimal. */
export const priceText = (price?: number | null) =>
  price == null ? '' : String(Math.round(price * 100) / 100);
