import { getHoursMinutesAndSeconds } from '@/core/helpers/dateTexts';

const DAY = 24 * 3600;

/** What a flash sale's card shows: whole days, a clock in the last 24 hours, then that the sale is over. */
export type TimeLeft = { kind: 'days'; days: number } | { kind: 'clock'; clock: string } | { kind: 'over' };

export function timeLeft(seconds: number): TimeLeft {
  if (seconds <= 0) return { kind: 'over' };
  if (seconds >= DAY) return { kind: 'days', days: Math.floor(seconds / DAY) };
  return { kind: 'clock', clock: getHoursMinutesAndSeconds(seconds) };
}
