import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { type Period, useNavigator } from './routes';

/**
 * Renders its page once the route has a period. If the route has none, this sets the time of opening as the
 * period.
 */
export function OpeningTime({ children }: { children: ReactNode }) {
  const navigator = useNavigator();
  const { startDate, endDate } = useRoute<RouteProp<Record<string, Period | undefined>>>().params ?? {};
  const isDated = startDate !== undefined && endDate !== undefined;

  useEffect(() => {
    if (isDated) return;
    const now = Date.now();
    navigator.setParams({ startDate: startDate ?? now, endDate: endDate ?? now });
  }, [isDated, startDate, endDate, navigator]);

  return isDated && children;
}
