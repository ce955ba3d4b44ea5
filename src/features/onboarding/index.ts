export {
  AddBankAccountTile,
  ScanQrTile,
  SettlementModeTiles,
  ShowBankDetailsTile,
  ShowQrTile,
} from './components/SettlementModeTiles';
export { ShopCategoryPicker } from './details/components/ShopCategoryPicker';
export { useSettlementModeStyles } from './useSettlementModeStyles';
