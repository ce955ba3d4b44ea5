import { formatDate } from '@/core/helpers/dateTexts';

const DAY_MS = 86_400_000;
const DAYS_OF_MONTH = 31;
const DAYS_OF_YEAR = 365;

/** Counted in a zone without summer time, where all days are equally long. */
const dayOf = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;

/** How long ago the last contact with a customer was, in days of the calendar. */
export function findOrderDate(value: string): string {
  const date = new Date(value);
  const days = dayOf(new Date()) - dayOf(date);
  if (Number.isNaN(days)) return '';
  if (days < 0 || days > DAYS_OF_YEAR) return formatDate(date);
  if (days === DAYS_OF_YEAR) return '1 year ago';
  if (days >= DAYS_OF_MONTH) return `${Math.floor(days / DAYS_OF_MONTH)} month ago`;
  if (days > 7) return `${Math.floor((days - 1) / 7)} week ago`;
  if (days > 1) return `${days} days ago`;
  return days === 1 ? '1 day ago' : 'Today';
}
