import { getHoursMinutesAndSeconds } from '@/core/helpers/dateTexts';

const DAY = 24 * 3600;

/** What a sale's card says about its end: whole days, in the last 24 hours a clock, and then that it is over. */
export type TimeLeft = { kind: 'days'; days: number } | { kind: 'clock'; clock: string } | { kind: 'over' };

export function timeLeft(seconds: number): TimeLeft {
  if (seconds <= 0) return { kind: 'over' };
  if (seconds >= DAY) return { kind: 'days', days: Math.floor(seconds / DAY) };
  return { kind: 'clock', clock: getHoursMinutesAndSeconds(seconds) };
}
