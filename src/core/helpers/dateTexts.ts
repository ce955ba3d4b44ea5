import type { AnyDate } from './dates';
import { formatNumber } from './numbers';

export const monthsMap = {
  long: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
  short: ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'],
};

interface DateParts {
  day?: boolean;
  month?: 'long' | 'short';
  year?: boolean;
}

export const longMonthYearOptions: DateParts = { month: 'long', year: true };
export const shortDateMonthOptions: DateParts = { day: true, month: 'short' };
export const longDateMonthOptions: DateParts = { day: true, month: 'long' };
export const longDateMonthYearOptions: DateParts = { day: true, month: 'long', year: true };

const isValid = (date: Date) => !Number.isNaN(date.getTime());

/** Whether a date is exactly that many days before today; 0 is today. */
function isDaysAgo(date: Date, days: number, today: Date): boolean {
  const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() - days);
  return day.toDateString() === date.toDateString();
}

/** Such as "01:05 PM". The hour after midnight is 00. */
export function convertTime12HrsFormat(value: AnyDate, lowerCase = false): string {
  const date = new Date(value);
  if (!isValid(date)) return '';
  const hours = date.getHours();
  const time = `${formatNumber(hours > 12 ? hours - 12 : hours)}:${formatNumber(date.getMinutes())}`;
  const half = hours < 12 ? 'AM' : 'PM';
  return `${time} ${lowerCase ? half.toLowerCase() : half}`;
}

/** "09:05:00" */
export const dateToTimeString = (date: Date) =>
  [date.getHours(), date.getMinutes(), date.getSeconds()].map(formatNumber).join(':');

/** "05/01/24" */
export const formatDate = (date: Date) =>
  [date.getDate(), date.getMonth() + 1, date.getFullYear() % 100].map(formatNumber).join('/');

/** The requested parts of a date, such as "05 January 2024". */
export function getDateString(date: Date, { day, month, year }: DateParts = {}): string {
  return [
    day && formatNumber(date.getDate()),
    month && monthsMap[month][date.getMonth()],
    year && date.getFullYear(),
  ]
    .filter(Boolean)
    .join(' ');
}

/**
 * The time if it was today, else "Yesterday" or the date: "05/01/24", or with `short` "Jan 5" and for other
 * years "Jan 5, 2023".
 */
export function convertDateToDaysAgo(value: AnyDate, today: Date, short = false): string {
  const date = new Date(value);
  if (!isValid(date)) return '';
  if (isDaysAgo(date, 0, today)) return convertTime12HrsFormat(date);
  if (isDaysAgo(date, 1, today)) return 'Yesterday';
  if (!short) return formatDate(date);
  const day = `${monthsMap.short[date.getMonth()]} ${date.getDate()}`;
  return date.getFullYear() === today.getFullYear() ? day : `${day}, ${date.getFullYear()}`;
}

/** "Today", "Yesterday" within the month, or "Jan 05,  2024". */
export function getMonthDateYearFormat(value: AnyDate, today: Date): string {
  const date = new Date(value);
  if (!isValid(date)) return '';
  if (isDaysAgo(date, 0, today)) return 'Today';
  if (isDaysAgo(date, 1, today) && date.getMonth() === today.getMonth()) return 'Yesterday';
  return `${monthsMap.short[date.getMonth()]} ${formatNumber(date.getDate())},  ${date.getFullYear()}`;
}

/** "01:15" for 75 seconds. */
export const getMinutesAndSeconds = (seconds: number) =>
  `${formatNumber(Math.floor(seconds / 60))}:${formatNumber(seconds % 60)}`;

/** "01:01:15" for 3675 seconds. */
export const getHoursMinutesAndSeconds = (seconds: number) =>
  `${formatNumber(Math.floor(seconds / 3600))}:${getMinutesAndSeconds(seconds % 3600)}`;
