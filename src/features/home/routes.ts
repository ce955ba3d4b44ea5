import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Store: { shareShopLink?: boolean; chatHelp?: boolean; appUpdatePopup?: boolean } | undefined;
    ReviewsRating: undefined;
  }
}

export const homeRoutes = {
  ReviewsRating: {
    screen: lazyScreen(() => import('./reviews/ReviewsRatingScreen'), 'ReviewsRatingScreen'),
    link: 'reviews',
  },
} satisfies RouteTable;

/** The screen of the tab `Store`, whose route is in the shell. */
export { StoreHomeScreen, StoreHomeTab } from './StoreHomeTab';
