import type { AnalyticsRange } from '@/core/api/types/analytics';
import { useRouteParams } from '@/core/navigation/routes';

/** The period of a detail screen, from its route's parameters. `hasPeriod` in `routes.ts` makes sure they are set. */
export function useRange(): AnalyticsRange {
  const { startDate = 0, endDate = 0 } = useRouteParams<'AnalyticsOrderDetails'>();
  return { startDate, endDate };
}
