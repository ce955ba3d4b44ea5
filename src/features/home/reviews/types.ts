import type { StickerCount, StoreReview } from '@/core/api/types/home';
import type { StickerInfo } from '@/core/constants/stickersInfo';

/** The sticker that the retailer pressed: that of a single review, or one with its total count. */
export interface ShowShareSticker {
  feedbackType: StickerInfo['title'];
  stickerType: 'AGGREGATED' | 'SINGLE';
  aggregatedStickerData: StickerCount | null;
  customerReview: StoreReview | null;
  stickerInfo: StickerInfo;
}
