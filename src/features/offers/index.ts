/** What other features may use of the offers. */
export { HomeFlashSaleSection } from './flashSale/HomeFlashSaleSection';
export { HomeComboOffersSection } from './home/HomeComboOffersSection';
export { HomeFundedCouponsSection } from './home/HomeFundedCouponsSection';
export { HomeValueOffersSection } from './home/HomeValueOffersSection';
export { useOnOfferChange } from './offerChanges';
