/** A date as it comes: a date, milliseconds since the epoch, or a text of the server. */
export type AnyDate = Date | number | string;

const SECOND_MS = 1000;
const HOUR_MS = 3600 * SECOND_MS;
const DAY_MS = 24 * HOUR_MS;

const millisecondsBetween = (from: AnyDate, to: AnyDate) => new Date(to).getTime() - new Date(from).getTime();

/** Whole days of 24 hours from one instant to another. */
export const getDateDifference = (from: AnyDate, to: AnyDate) =>
  Math.floor(millisecondsBetween(from, to) / DAY_MS);

export const getHoursDifference = (from: AnyDate, to: AnyDate) =>
  Math.floor(millisecondsBetween(from, to) / HOUR_MS);

/**
 * Whether so many hours have passed since what the phone has kept as the last time, if there was one. A time in
 * the future comes from a clock that was wrong, and keeps nothing back.
 */
export const isLongAgo = (last: AnyDate | null, hours: number, now: AnyDate = Date.now()) =>
  last === null || !(Math.abs(getHoursDifference(last, now)) < hours);

const secondOfDay = (date: Date) => date.getHours() * 3600 + date.getMinutes() * 60 + date.getSeconds();

/** How many seconds later in the day `a` is than `b`, whichever days they are. */
export const compareTimes = (a: Date, b: Date) => secondOfDay(a) - secondOfDay(b);

/** Today at a time such as "09:30" or "09:30:15". What the text leaves out is as it is now. */
export function timeStringToDate(text: string): Date {
  const date = new Date();
  const [hours = 0, minutes = 0, seconds = date.getSeconds()] = text.split(':').map(Number);
  date.setHours(hours, minutes, seconds);
  return date;
}

/** The start of a month. An index below 0 or above 11 leads into another year. */
export const firstday = (year: number, monthIndex: number) => new Date(year, monthIndex, 1);

/** The end of a month; of the current one, the end of today. */
export function lastday(year: number, monthIndex: number): Date {
  const now = new Date();
  const isCurrent =
    firstday(year, monthIndex).getTime() === firstday(now.getFullYear(), now.getMonth()).getTime();
  const end = isCurrent ? now : new Date(year, monthIndex + 1, 0);
  end.setHours(23, 59, 59, 999);
  return end;
}
