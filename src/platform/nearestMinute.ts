const MINUTE_MS = 60_000;

/** The full minute nearest to a date, within the limits. Time pickers have no seconds. */
export function nearestMinute(date: Date, earliest?: Date, latest?: Date): Date {
  const first = earliest ? Math.ceil(earliest.getTime() / MINUTE_MS) : -Infinity;
  const last = latest ? Math.floor(latest.getTime() / MINUTE_MS) : Infinity;
  return new Date(Math.min(Math.max(Math.floor(date.getTime() / MINUTE_MS), first), last) * MINUTE_MS);
}
