import type { SettlementPeriod } from '@/core/api/types/settlements';
import { firstday, lastday } from '@/core/helpers/dates';

/** How many days before today a period begins and ends. */
const DAYS_BACK = { TODAY: [0, 0], YESTERDAY: [1, 1], THIS_WEEK: [7, 1] } as const;

export type DaysChip = keyof typeof DAYS_BACK;
export type DateChip = DaysChip | 'MONTH';

export const FIRST_MONTH = firstday(2020, 3);

export function periodOfChip(chip: DaysChip, now = new Date()): SettlementPeriod {
  const [first, last] = DAYS_BACK[chip];
  const midnight = (daysBack: number) =>
    new Date(now.getFullYear(), now.getMonth(), now.getDate() - daysBack).getTime();
  return { startDate: midnight(first), endDate: midnight(last - 1) - 1 };
}

/** The current month ends with today. */
export function periodOfMonth(day: Date): SettlementPeriod {
  const [year, month] = [day.getFullYear(), day.getMonth()];
  return { startDate: firstday(year, month).getTime(), endDate: lastday(year, month).getTime() };
}
