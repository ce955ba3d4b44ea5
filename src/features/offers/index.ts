/** What other features may use of the offers. */
export { HomeFlashSaleSection } from './flashSale/HomeFlashSaleSection';
export { HomeComboOffersSection } from './HomeComboOffersSection';
export { HomeFundedCouponsSection } from './HomeFundedCouponsSection';
export { HomeValueOffersSection } from './HomeValueOffersSection';
