import type { ReactNode } from 'react';
import { useEffect } from 'react';
import type { Period, RouteName, StackNavigator } from './routes';

/** The pages about a period. Opened without one, they are about the moment of their opening. */
export const PERIOD_ROUTES: RouteName[] = [
  'AnalyticsShopOffers',
  'AnalyticsOrderDetails',
  'AnalyticsKirovoOfferDetails',
  'AnalyticsLostSales',
  'AnalyticsTopProductsSold',
  'AnalyticsTopCategoriesSold',
  'AnalyticsPopularProducts',
];

interface Props {
  navigation: Pick<StackNavigator, 'setParams'>;
  params: Period | undefined;
  children: ReactNode;
}

/** Shows the page once its parameters say when it was opened. */
export function OpeningTime({ navigation, params, children }: Props) {
  const { startDate, endDate } = params ?? {};
  const isDated = startDate !== undefined && endDate !== undefined;

  useEffect(() => {
    if (isDated) return;
    const now = Date.now();
    navigation.setParams({ startDate: startDate ?? now, endDate: endDate ?? now });
  }, [isDated, startDate, endDate, navigation]);

  return isDated && children;
}
