/** What other features may use of the home. */
export { ComplimentStickerShare } from './reviews/ComplimentStickerShare';
export type { ReviewSummary, ShowShareSticker, StickerCount } from './reviews/types';
