import type { ComboOffer, ShopOffer } from '@/core/api/types/offers';
import { isCombo } from './offerKinds';

/** The price and stock of a combo. A combo without this record is off and has no price. */
export const comboStock = ({ retailerProduct }: ComboOffer) => retailerProduct?.sellingStores?.[0];

export const isOn = (offer: ShopOffer) =>
  (isCombo(offer) ? comboStock(offer)?.inStock : offer.activeStatus) === true;

export function switched<Offer extends ShopOffer>(offer: Offer, value: boolean): Offer {
  if (!isCombo(offer)) return { ...offer, activeStatus: value };
  const stock = comboStock(offer);
  if (!stock) return offer;
  return {
    ...offer,
    retailerProduct: { ...offer.retailerProduct, sellingStores: [{ ...stock, inStock: value }] },
  };
}
