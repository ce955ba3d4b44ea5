import type { StickerInfo } from '@/core/constants/stickersInfo';
import type { StoreReview } from '@/core/state/types';

/** How often customers chose a sticker. */
export interface StickerCount {
  key: string;
  count: number;
}

/** How often they chose each of them: of all time, or of a period. */
export interface ReviewSummary {
  totalSelectedPositiveStickerCount: number;
  selectedPositiveStickerCountDetail: StickerCount[];
  totalSelectedNegativeStickerCount: number;
  selectedNegativeStickerCountDetail: StickerCount[];
}

/** The sticker that the retailer pressed: one of a review, or how often customers chose it. */
export interface ShowShareSticker {
  feedbackType: StickerInfo['title'];
  stickerType: 'AGGREGATED' | 'SINGLE';
  aggregatedStickerData: StickerCount | null;
  customerReview: StoreReview | null;
  stickerInfo: StickerInfo;
}
