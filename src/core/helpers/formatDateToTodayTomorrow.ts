import type { AnyDate } from './dates';
import { formatNumber } from './numbers';

const NAMED_DAYS = { Yesterday: -1, Today: 0, Tomorrow: 1 };

/** Day and time of a brand order, such as "Today, 2:05 pm" or "Fri, 5 Jan, 2:05 pm". */
export function formatDateToTodayTomorrow(value: AnyDate, today: Date): string {
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return '';

  const hour = date.getHours();
  const time = `${hour % 12 || 12}:${formatNumber(date.getMinutes())} ${hour < 12 ? 'am' : 'pm'}`;

  for (const [name, offset] of Object.entries(NAMED_DAYS)) {
    const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() + offset);
    if (day.toDateString() === date.toDateString()) return `${name}, ${time}`;
  }
  const [weekday, month] = date.toDateString().split(' ');
  return `${weekday}, ${date.getDate()} ${month}, ${time}`;
}
