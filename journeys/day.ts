/**
 * All journeys are played on the next 10th of March, from 11 o'clock on, whatever the time is here. So none of them meets
 * midnight, or a month that has only begun. A day in the past wouldn't do: Chromium ends pages whose touches lie there.
 */
function nextTenthOfMarch(now: Date): number {
  const inYear = (year: number) => Date.parse(`${year}-03-10T11:00+05:30`);
  const year = now.getFullYear();
  return inYear(year) > now.getTime() ? inYear(year) : inYear(year + 1);
}

// All processes of a run go by the first one's time: they get its environment.
process.env.JOURNEYS_AHEAD_MS ??= String(nextTenthOfMarch(new Date()) - Date.now());
export const AHEAD_MS = Number(process.env.JOURNEYS_AHEAD_MS);

/** Sets the clock of this process, or of a page, ahead. A page gets only the text of this function. */
export function setAhead(aheadMs: number) {
  const Today = Date;
  globalThis.Date = class extends Today {
    constructor(...given: []) {
      if (given.length > 0) super(...given);
      else super(Today.now() + aheadMs);
    }
    static now() {
      return Today.now() + aheadMs;
    }
  } as DateConstructor;
}
