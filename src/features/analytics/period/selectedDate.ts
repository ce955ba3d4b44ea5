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
  /** `dateType` and `date` describe the period in tracking events. */
  dateType: string;
  date: string;
  startDate: Date;
  endDate: Date;
}

export type MonthPeriod = Period<'month'> & { month: number; year: number };
/** The selected period of the dashboard, in the phone's time zone. */
export type SelectedDate = Period<'today' | 'yesterday' | 'lastSeven'> | MonthPeriod;

/** The server has no figures for earlier months. */
export const EARLIEST_MONTH = firstday(2020, 3);

/** A period of whole days. `first` and `last` are numbers of days before today. */
function daysBack(today: Date, first: number, last: number) {
  const [year, month, day] = [today.getFullYear(), today.getMonth(), today.getDate()];
  return {
    startDate: new Date(year, month, day - first),
    endDate: new Date(year, month, day - last, 23, 59, 59, 999),
  };
}

function oneDay(today: Date, id: 'today' | 'yesterday', dateType: string, daysAgo: number): SelectedDate {
  const day = daysBack(today, daysAgo, daysAgo);
  return { id, value: id, dateType, date: getDateString(day.startDate, longDateMonthYearOptions), ...day };
}

function lastSevenDays(today: Date): SelectedDate {
  const days = daysBack(today, 7, 1);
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

/** The month of the date, or the month `step` months later. The current month ends today. */
export function monthOf(date: Date, today: Date, step = 0): MonthPeriod {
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
    endDate: lastday(year, month, today),
  };
}

/** The periods to choose from today. The month is the selected one, or else the current one. */
export function analyticsDateOptions(selected: SelectedDate, today: Date): SelectedDate[] {
  return [
    oneDay(today, 'today', 'Today', 0),
    oneDay(today, 'yesterday', 'Yesterday', 1),
    lastSevenDays(today),
    monthOf(selected.id === 'month' ? selected.startDate : today, today),
  ];
}

/** The selected period, with new dates if midnight has passed: "Today" is then another day. */
export function asOfToday(selected: SelectedDate, today: Date): SelectedDate {
  const now = analyticsDateOptions(selected, today).find(({ id }) => id === selected.id) ?? selected;
  return now.endDate.getTime() === selected.endDate.getTime() ? selected : now;
}

/** Whether the month before or after has figures. */
export function canStep({ startDate }: MonthPeriod, step: -1 | 1, today: Date): boolean {
  return step < 0 ? startDate > EARLIEST_MONTH : startDate < monthOf(today, today).startDate;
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
