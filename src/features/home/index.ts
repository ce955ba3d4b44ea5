export { FreeSmsTemplateCard } from './components/FreeSmsTemplateCard';
export { freeSmsStyles } from './components/freeSmsStyles';
export { ComplimentStickerShare } from './reviews/ComplimentStickerShare';
