import { formatNumber } from './numbers';

/** The text of a count badge, or null when there is nothing to count. */
export function countBadge(count: number): string | null {
  if (!count) return null;
  return count > 99 ? '99+' : formatNumber(count);
}
