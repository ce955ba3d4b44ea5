/** What other features may use of the home. */
export { FreeSmsTemplateCard } from './components/FreeSmsTemplateCard';
export { freeSmsStyles } from './components/freeSmsStyles';
export { ComplimentStickerShare } from './reviews/ComplimentStickerShare';
