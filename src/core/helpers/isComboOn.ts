import type { ComboOffer } from '../api/types/offers';

/** Customers can have a combo while its product is in stock: that is how the shop switches it on and off. */
export const isComboOn = ({ retailerProduct }: ComboOffer) =>
  retailerProduct?.sellingStores?.[0]?.inStock === true;
