import type { ComboOffer } from '@/core/api/types/offers';

/** Whether a combo offer is on. The shop turns it on and off through the stock of its product. */
export const isComboOn = ({ retailerProduct }: ComboOffer) =>
  retailerProduct?.sellingStores?.[0]?.inStock === true;
