import type { StickerCount, StoreReview } from '@/core/api/types/home';
import type { StickerInfo } from '@/core/constants/stickersInfo';

/** The sticker that the retailer pressed: one of a review, or how often customers chose it. */
export interface ShowShareSticker {
  feedbackType: StickerInfo['title'];
  stickerType: 'AGGREGATED' | 'SINGLE';
  aggregatedStickerData: StickerCount | null;
  customerReview: StoreReview | null;
  stickerInfo: StickerInfo;
}
