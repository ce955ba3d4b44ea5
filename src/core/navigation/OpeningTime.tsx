import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { type Period, useNavigator } from './routes';

/** Shows a page about a period once its parameters name one. Without one, it is about the moment of its opening. */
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
