/** What other features may use of the offers. */
export { HomeFlashSaleSection } from './flashSale/HomeFlashSaleSection';
export { useFlashSaleLoad } from './flashSale/useFlashSaleLoad';
export { HomeComboOffersSection } from './home/HomeComboOffersSection';
export { HomeFundedCouponsSection } from './home/HomeFundedCouponsSection';
export { HomeValueOffersSection } from './home/HomeValueOffersSection';
export { useOnOfferChange } from './offerChanges';
export { VALUE_OFFERS } from './records/offerKinds';
