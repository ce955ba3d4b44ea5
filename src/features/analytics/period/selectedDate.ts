import type { AnalyticsRange } from '@/core/api/types/analytics';
import { firstday, lastday } from '@/core/helpers/dates';
import {
  getDateString,
  longDateMonthOptions,
  longDateMonthYearOptions,
  longMonthYearOptions,
  shortDateMonthOptions,
} from '@/core/helpers/dateTexts';

interface Period<Id extends string> {
  id: Id;
  value: Id;
  /** With `date`, how events name the period. */
  dateType: string;
  date: string;
  startDate: Date;
  endDate: Date;
}

export type MonthPeriod = Period<'month'> & { month: number; year: number };
/** The period that every figure of the dashboard belongs to, in the phone's own time. */
export type SelectedDate = Period<'today' | 'yesterday' | 'lastSeven'> | MonthPeriod;

/** There are no figures from before it. */
export const EARLIEST_MONTH = firstday(2020, 3);

/** Whole days, counted back from today. */
function daysBack(first: number, last: number) {
  const now = new Date();
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];
  return {
    startDate: new Date(year, month, day - first),
    endDate: new Date(year, month, day - last, 23, 59, 59, 999),
  };
}

function oneDay(id: 'today' | 'yesterday', dateType: string, daysAgo: number): SelectedDate {
  const day = daysBack(daysAgo, daysAgo);
  return { id, value: id, dateType, date: getDateString(day.startDate, longDateMonthYearOptions), ...day };
}

function lastSevenDays(): SelectedDate {
  const days = daysBack(7, 1);
  const first = getDateString(days.startDate, longDateMonthOptions);
  const last = getDateString(days.endDate, longDateMonthYearOptions);
  return {
    id: 'lastSeven',
    value: 'lastSeven',
    dateType: 'Last 7 days',
    date: `${first} - ${last}`,
    ...days,
  };
}

/** The month in which the date lies, or one so many steps from it. The current one ends today. */
export function monthOf(date: Date, step = 0): MonthPeriod {
  const startDate = firstday(date.getFullYear(), date.getMonth() + step);
  const [year, month] = [startDate.getFullYear(), startDate.getMonth()];
  return {
    id: 'month',
    value: 'month',
    dateType: 'Select Month/Year',
    date: getDateString(startDate, longMonthYearOptions),
    month,
    year,
    startDate,
    endDate: lastday(year, month),
  };
}

/** What the retailer can choose from now. The month is the chosen one, if one is. */
export function analyticsDateOptions(selected: SelectedDate): SelectedDate[] {
  return [
    oneDay('today', 'Today', 0),
    oneDay('yesterday', 'Yesterday', 1),
    lastSevenDays(),
    monthOf(selected.id === 'month' ? selected.startDate : new Date()),
  ];
}

/** The same choice, or another period once midnight has passed and "Today" means another day. */
export function asOfNow(selected: SelectedDate): SelectedDate {
  const now = analyticsDateOptions(selected).find(({ id }) => id === selected.id) ?? selected;
  return now.endDate.getTime() === selected.endDate.getTime() ? selected : now;
}

/** Whether there are figures of the month before or after. */
export function canStep({ startDate }: MonthPeriod, step: -1 | 1, today: Date): boolean {
  return step < 0 ? startDate > EARLIEST_MONTH : startDate < monthOf(today).startDate;
}

/** "05 June", "29 May - 04 Jun" or "June 2024". */
export function datesOf({ id, date, startDate, endDate }: SelectedDate): string {
  if (id === 'month') return date;
  if (id !== 'lastSeven') return getDateString(startDate, longDateMonthOptions);
  return [startDate, endDate].map((day) => getDateString(day, shortDateMonthOptions)).join(' - ');
}

export const rangeOf = ({ startDate, endDate }: SelectedDate): AnalyticsRange => ({
  startDate: startDate.getTime(),
  endDate: endDate.getTime(),
});
