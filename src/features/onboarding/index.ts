export {
  AddBankAccountTile,
  ScanQrTile,
  SettlementModeTiles,
  ShowBankDetailsTile,
  ShowQrTile,
} from './components/SettlementModeTiles';
export { type ShopCategory, ShopCategoryPicker } from './details/components/ShopCategoryPicker';
export { useSettlementModeStyles } from './useSettlementModeStyles';
