import type { MonolithPage } from '@/core/state/types';
import type { ComboOffer, ValueOffer } from '@/features/offers';

/** What customers have put on the shop in the last 24 hours. */
export interface DailyReviewSummary {
  count: number;
  /** How often each sticker was given. */
  results: { sticker: string; stickerCount: number; isPositive: boolean }[];
  positiveCount: number;
  negativeCount: number;
}

/** What the home itself has loaded so far; the store holds the rest. */
export interface HomeData {
  /** The first few of the shop's offers that run, and how many offers there are in all. */
  bogoOffers: MonolithPage<ComboOffer> | null;
  freeGiftOffers: MonolithPage<ValueOffer> | null;
  dailyReviewSummary: DailyReviewSummary | null;
}
