import type { AnalyticsRange } from '@/core/api/types/analytics';
import { useRouteParams } from '@/core/navigation/routes';

/** The period that a detail screen was opened with. Its route sees to it that there is one. */
export function useRange(): AnalyticsRange {
  const { startDate = 0, endDate = 0 } = useRouteParams<'AnalyticsOrderDetails'>();
  return { startDate, endDate };
}
