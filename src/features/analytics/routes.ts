import type { Period, RouteTable } from '@/core/navigation/routes';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Analytics: undefined;
    AnalyticsOrderDetails: Period | undefined;
    AnalyticsLostSales: Period | undefined;
    AnalyticsTopProductsSold: Period | undefined;
    AnalyticsTopCategoriesSold: Period | undefined;
    AnalyticsPopularProducts: Period | undefined;
    AnalyticsShopOffers: Period | undefined;
    AnalyticsKirovoOfferDetails: Period | undefined;
  }
}

/** How the shop has sold. */
export const analyticsRoutes = {
  Analytics: { screen: NotBuiltScreen },
  AnalyticsOrderDetails: { screen: NotBuiltScreen, hasPeriod: true },
  AnalyticsLostSales: { screen: NotBuiltScreen, hasPeriod: true },
  AnalyticsTopProductsSold: { screen: NotBuiltScreen, hasPeriod: true },
  AnalyticsTopCategoriesSold: { screen: NotBuiltScreen, hasPeriod: true },
  AnalyticsPopularProducts: { screen: NotBuiltScreen, hasPeriod: true },
  AnalyticsShopOffers: { screen: NotBuiltScreen, hasPeriod: true },
  AnalyticsKirovoOfferDetails: { screen: NotBuiltScreen, hasPeriod: true },
} satisfies RouteTable;
