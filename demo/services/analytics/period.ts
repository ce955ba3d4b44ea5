import type { AnalyticsRange } from '@/core/api/types/analytics';
import type { DemoContext } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { toPaisa } from '../money';

export function askedRange(c: DemoContext): AnalyticsRange {
  const [startDate = '', endDate = ''] = [c.req.query('startDate'), c.req.query('endDate')];
  if (![startDate, endDate].every((instant) => /^\d{1,15}$/.test(instant))) {
    throw new Refusal(400, 'startDate and endDate have to be epoch milliseconds');
  }
  return { startDate: Number(startDate), endDate: Number(endDate) };
}

export function isWithin({ startDate, endDate }: AnalyticsRange, date: string | null | undefined): boolean {
  const instant = Date.parse(date ?? '');
  return instant >= startDate && instant <= endDate;
}

/** The sum of a figure over all rows, rounded to whole paise. */
export const sum = <Row>(rows: Row[], figure: (row: Row) => number | null | undefined) =>
  toPaisa(rows.reduce((total, row) => total + (figure(row) ?? 0), 0));
