export { SettlementModeTiles } from './components/SettlementModeTiles';
export { ShopCategoryPicker } from './details/components/ShopCategoryPicker';
export { useShopCategories } from './details/useShopCategories';
export { accountOf, hasBank, hasUpi } from './settlementModes';
export { useSettlementModeStyles } from './useSettlementModeStyles';
