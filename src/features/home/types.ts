import type { DailyReviewSummary } from '@/core/api/types/home';
import type { ComboOffer, ValueOffer } from '@/core/api/types/offers';
import type { MonolithPage } from '@/core/api/types/pages';

/** What the home itself has loaded so far; the store holds the rest. */
export interface HomeData {
  /** The first few of the shop's offers that run, and how many offers there are in all. */
  bogoOffers: MonolithPage<ComboOffer> | null;
  freeGiftOffers: MonolithPage<ValueOffer> | null;
  dailyReviewSummary: DailyReviewSummary | null;
}
