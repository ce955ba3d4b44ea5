/** A date, milliseconds since 1970, or a date text from the server. */
export type AnyDate = Date | number | string;

const SECOND_MS = 1000;
const HOUR_MS = 3600 * SECOND_MS;
const DAY_MS = 24 * HOUR_MS;

const millisecondsBetween = (from: AnyDate, to: AnyDate) => new Date(to).getTime() - new Date(from).getTime();

/** Full days of 24 hours between two times. */
export const getDateDifference = (from: AnyDate, to: AnyDate) =>
  Math.floor(millisecondsBetween(from, to) / DAY_MS);

export const getHoursDifference = (from: AnyDate, to: AnyDate) =>
  Math.floor(millisecondsBetween(from, to) / HOUR_MS);

/**
 * Whether that many hours have passed since `last`; true if there was no last time. A time in the future
 * comes from a wrong clock and counts as long ago.
 */
export const isLongAgo = (last: AnyDate | null, hours: number, now: AnyDate) =>
  last === null || !(Math.abs(getHoursDifference(last, now)) < hours);

const secondOfDay = (date: Date) => date.getHours() * 3600 + date.getMinutes() * 60 + date.getSeconds();

/** Seconds between the times of day of two dates. Positive if `a` has the later time. */
export const compareTimes = (a: Date, b: Date) => secondOfDay(a) - secondOfDay(b);

/** The day at a time such as "09:30" or "09:30:15". Missing seconds are taken from `now`. */
export function timeStringToDate(text: string, now: Date): Date {
  const date = new Date(now);
  const [hours = 0, minutes = 0, seconds = date.getSeconds()] = text.split(':').map(Number);
  date.setHours(hours, minutes, seconds);
  return date;
}

/** The first day of a month. An index below 0 or above 11 means a month of another year. */
export const firstday = (year: number, monthIndex: number) => new Date(year, monthIndex, 1);

/** The end of a month, or the end of today for the current month. */
export function lastday(year: number, monthIndex: number, today: Date): Date {
  const isCurrent =
    firstday(year, monthIndex).getTime() === firstday(today.getFullYear(), today.getMonth()).getTime();
  const end = isCurrent ? new Date(today) : new Date(year, monthIndex + 1, 0);
  end.setHours(23, 59, 59, 999);
  return end;
}
