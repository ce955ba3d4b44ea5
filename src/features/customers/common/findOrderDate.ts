import { formatDate } from '@/core/helpers/dateTexts';

const DAY_MS = 86_400_000;
const DAYS_OF_MONTH = 31;
const DAYS_OF_YEAR = 365;

/** The number of a local calendar day. In UTC every day has 24 hours, so day numbers can be subtracted. */
const dayOf = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;

/** How long ago the last contact with a customer was, in whole calendar days, weeks or months. */
export function findOrderDate(value: string, today: Date): string {
  const date = new Date(value);
  const days = dayOf(today) - dayOf(date);
  if (Number.isNaN(days)) return '';
  if (days < 0 || days > DAYS_OF_YEAR) return formatDate(date);
  if (days === DAYS_OF_YEAR) return '1 year ago';
  if (days >= DAYS_OF_MONTH) return `${Math.floor(days / DAYS_OF_MONTH)} month ago`;
  if (days > 7) return `${Math.floor((days - 1) / 7)} week ago`;
  if (days > 1) return `${days} days ago`;
  return days === 1 ? '1 day ago' : 'Today';
}
