import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/lazyScreen';

/** The pages that the shop's home leads to. The home itself is a tab. */
export const homeScreens = {
  ReviewsRating: lazyScreen(() => import('./reviews/ReviewsRatingScreen'), 'ReviewsRatingScreen'),
} satisfies ScreenTable;

export const StoreHomeScreen = lazyScreen(() => import('./StoreHomeScreen'), 'StoreHomeScreen');
