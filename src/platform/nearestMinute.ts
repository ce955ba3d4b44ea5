const MINUTE_MS = 60_000;

/** The whole minute within the limits that is nearest to a date: a time picker knows no seconds. */
export function nearestMinute(date: Date, earliest?: Date, latest?: Date): Date {
  const first = earliest ? Math.ceil(earliest.getTime() / MINUTE_MS) : -Infinity;
  const last = latest ? Math.floor(latest.getTime() / MINUTE_MS) : Infinity;
  return new Date(Math.min(Math.max(Math.floor(date.getTime() / MINUTE_MS), first), last) * MINUTE_MS);
}
