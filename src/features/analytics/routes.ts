import type { StoreCategory } from '@/core/api/types/catalogue';
import type { Period, RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    /** `sectionName` is the `routeKey` of the section to scroll to. */
    Analytics: { sectionName?: string } | undefined;
    AnalyticsOrderDetails: Period | undefined;
    AnalyticsLostSales: Period | undefined;
    AnalyticsTopProductsSold: (Period & { selectedCategory?: StoreCategory }) | undefined;
    AnalyticsTopCategoriesSold: Period | undefined;
    AnalyticsPopularProducts: Period | undefined;
    AnalyticsShopOffers: Period | undefined;
    AnalyticsKirovoOfferDetails: Period | undefined;
  }
}

/** The routes of the sales analytics. */
export const analyticsRoutes = {
  Analytics: { screen: lazyScreen(() => import('./dashboard/AnalyticsScreen'), 'AnalyticsScreen') },
  AnalyticsOrderDetails: {
    screen: lazyScreen(() => import('./orders/AnalyticsOrderDetailsScreen'), 'AnalyticsOrderDetailsScreen'),
    hasPeriod: true,
  },
  AnalyticsLostSales: {
    screen: lazyScreen(() => import('./lostSales/AnalyticsLostSalesScreen'), 'AnalyticsLostSalesScreen'),
    hasPeriod: true,
  },
  AnalyticsTopProductsSold: {
    screen: lazyScreen(
      () => import('./bestSellers/AnalyticsTopProductsSoldScreen'),
      'AnalyticsTopProductsSoldScreen',
    ),
    hasPeriod: true,
  },
  AnalyticsTopCategoriesSold: {
    screen: lazyScreen(
      () => import('./bestSellers/AnalyticsTopCategoriesSoldScreen'),
      'AnalyticsTopCategoriesSoldScreen',
    ),
    hasPeriod: true,
  },
  AnalyticsPopularProducts: {
    screen: lazyScreen(
      () => import('./popular/AnalyticsPopularProductsScreen'),
      'AnalyticsPopularProductsScreen',
    ),
    hasPeriod: true,
  },
  AnalyticsShopOffers: {
    screen: lazyScreen(() => import('./shopOffers/AnalyticsShopOffersScreen'), 'AnalyticsShopOffersScreen'),
    hasPeriod: true,
  },
  AnalyticsKirovoOfferDetails: {
    screen: lazyScreen(
      () => import('./kirovoOffers/AnalyticsKirovoOfferDetailsScreen'),
      'AnalyticsKirovoOfferDetailsScreen',
    ),
    hasPeriod: true,
  },
} satisfies RouteTable;
