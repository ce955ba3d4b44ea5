export {
  AddBankAccountTile,
  ScanQrTile,
  SettlementModeTiles,
  ShowBankDetailsTile,
  ShowQrTile,
} from './components/SettlementModeTiles';
export { useSettlementModeStyles } from './useSettlementModeStyles';
