import type { VisitorsOfDay } from '@/core/api/types/analytics';
import { formatNumber } from '@/core/helpers/numbers';
import type { ChartPoint } from '../charts/chartGeometry';

const MOST_DAYS = 10;

/** The last entries as points of the line chart, the oldest at the left. One without a date has no place there. */
export function visitorPoints(visitors: VisitorsOfDay[] | null | undefined): ChartPoint[] {
  return (visitors ?? [])
    .slice(-MOST_DAYS)
    .map(({ date, potentialSales }) => ({ day: new Date(date ?? Number.NaN), y: potentialSales ?? 0 }))
    .filter(({ day }) => !Number.isNaN(day.getTime()))
    .sort((a, b) => a.day.getTime() - b.day.getTime())
    .map(({ day, y }) => ({ x: formatNumber(day.getDate()), y }));
}
