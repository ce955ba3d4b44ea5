const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** What a sale's card says about its end: whole days, in the last 24 hours a clock, and then that it is over. */
export type TimeLeft = { kind: 'days'; days: number } | { kind: 'clock'; clock: string } | { kind: 'over' };

export function timeLeft(seconds: number): TimeLeft {
  if (seconds <= 0) return { kind: 'over' };
  if (seconds >= DAY) return { kind: 'days', days: Math.floor(seconds / DAY) };
  const clock = [seconds / HOUR, (seconds % HOUR) / MINUTE, seconds % MINUTE].map(twoDigits).join(':');
  return { kind: 'clock', clock };
}
