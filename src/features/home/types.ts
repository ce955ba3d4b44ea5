import type { DailyReviewSummary } from '@/core/api/types/home';
import type { ComboOffer, ValueOffer } from '@/core/api/types/offers';
import type { MonolithPage } from '@/core/api/types/pages';

/** The data that the home loads itself. Everything else is in the store. */
export interface HomeData {
  /** The first few running offers, and the total number of offers. */
  bogoOffers: MonolithPage<ComboOffer> | null;
  freeGiftOffers: MonolithPage<ValueOffer> | null;
  dailyReviewSummary: DailyReviewSummary | null;
}
