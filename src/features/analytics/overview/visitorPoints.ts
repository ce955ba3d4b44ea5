import type { VisitorsOfDay } from '@/core/api/types/analytics';
import { formatNumber } from '@/core/helpers/numbers';
import type { ChartPoint } from '../charts/chartGeometry';

const MOST_DAYS = 10;

/** The last ten days as points of the line chart, oldest first. Entries without a valid date are left out. */
export function visitorPoints(visitors: VisitorsOfDay[] | null | undefined): ChartPoint[] {
  return (visitors ?? [])
    .slice(-MOST_DAYS)
    .map(({ date, potentialSales }) => ({ day: new Date(date ?? Number.NaN), y: potentialSales ?? 0 }))
    .filter(({ day }) => !Number.isNaN(day.getTime()))
    .sort((a, b) => a.day.getTime() - b.day.getTime())
    .map(({ day, y }) => ({ x: formatNumber(day.getDate()), y }));
}
