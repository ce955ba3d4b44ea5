import type { SettlementPeriod } from '@/core/api/types/settlements';
import { firstday, lastday } from '@/core/helpers/dates';

/** First and last day of each period, as a number of days before today. */
const DAYS_BACK = { TODAY: [0, 0], YESTERDAY: [1, 1], THIS_WEEK: [7, 1] } as const;

export type PeriodChoice = { chip: keyof typeof DAYS_BACK } | { chip: 'MONTH'; month: Date };
export type DateChip = PeriodChoice['chip'];

export const FIRST_MONTH = firstday(2020, 3);

/** The period from the first to the last millisecond. The current month ends today. */
export function periodOf(choice: PeriodChoice, today: Date): SettlementPeriod {
  if (choice.chip === 'MONTH') {
    const [year, month] = [choice.month.getFullYear(), choice.month.getMonth()];
    return { startDate: firstday(year, month).getTime(), endDate: lastday(year, month, today).getTime() };
  }
  const [first, last] = DAYS_BACK[choice.chip];
  const midnight = (daysBack: number) =>
    new Date(today.getFullYear(), today.getMonth(), today.getDate() - daysBack).getTime();
  return { startDate: midnight(first), endDate: midnight(last - 1) - 1 };
}
