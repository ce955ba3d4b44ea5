/** What other features may use of the home. */
export { ComplimentStickerShare } from './reviews/ComplimentStickerShare';
export type { ReviewSummary, StickerCount } from './reviews/types';
