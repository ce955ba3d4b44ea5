/** A price as it stands in its field, where one with more than two decimals could not be corrected by keys. */
export const priceText = (price?: number | null) =>
  price == null ? '' : String(Math.round(price * 100) / 100);
