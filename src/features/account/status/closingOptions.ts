import type { ShopStatusFields } from '@/core/api/types/account';

/** How long the shop can go offline. */
export const closingDurationOptions = [
  { id: 0, value: 'TWO_HOURS', label: 'TWO_HOURS' },
  { id: 1, value: 'ONE_DAY', label: 'ONE_DAY' },
  { id: 2, value: 'TWO_DAYS', label: 'TWO_DAYS' },
  { id: 3, value: 'ONE_WEEK', label: 'ONE_WEEK' },
  { id: 4, value: 'ONE_MONTH', label: 'ONE_MONTH' },
  { id: 5, value: 'CUSTOM_DATE', label: 'SET_CUSTOM_DATE' },
  { id: 6, value: 'PERMANENTLY', label: 'TURN_OFF_PERMANENTLY' },
] as const;

export type ClosingDuration = (typeof closingDurationOptions)[number]['value'];

/** Reasons for going offline. The server is sent the English text of the chosen one. */
export const closingReasonOptions = {
  forGood: [
    'NOT_GETTING_ANY_ORDERS',
    'SETTLEMENT_ISSUE',
    'COUPONS_ARE_DISABLED',
    'STAFF_ISSUE',
    'BUSINESS_PERMANENTLY_CLOSED',
    'PRODUCT_LISTING_ISSUE',
    'OTHER',
  ],
  forAWhile: [
    'NOT_IN_CITY',
    'SHOP_CLOSED_FOR_SOMETIME',
    'NO_ONE_TO_HANDLE_ONLNE_ORDERS',
    'SHOP_CLOSED_DUE_TO_LOCKDOWN',
    'OTHER',
  ],
} as const;

const DAYS = { ONE_DAY: 1, TWO_DAYS: 2, ONE_WEEK: 7 };

/** The end of the offline time. One month after 31 January is 3 March (2 March in a leap year). */
export function endOf(duration: Exclude<ClosingDuration, 'CUSTOM_DATE' | 'PERMANENTLY'>, start: Date): Date {
  const end = new Date(start);
  if (duration === 'TWO_HOURS') end.setHours(end.getHours() + 2);
  else if (duration === 'ONE_MONTH') end.setMonth(end.getMonth() + 1);
  else end.setDate(end.getDate() + DAYS[duration]);
  return end;
}

export interface ClosingChoice {
  openingTiming: ClosingDuration;
  /** The picked time for `CUSTOM_DATE`; for other durations the time at which it was chosen. */
  openingTimingValue: Date;
  closingReason: string;
}

/** The profile update that takes the shop offline. Null if the picked time has passed meanwhile. */
export function offlineUpdate(choice: ClosingChoice, now: Date) {
  const { openingTiming, openingTimingValue, closingReason } = choice;
  if (openingTiming === 'CUSTOM_DATE' && openingTimingValue <= now) return null;
  const hasSpan = openingTiming !== 'CUSTOM_DATE' && openingTiming !== 'PERMANENTLY';
  const end = hasSpan ? endOf(openingTiming, now) : openingTimingValue;
  return {
    turnOffReason: closingReason,
    isDelivering: false,
    isPermanentlyClose: openingTiming === 'PERMANENTLY',
    shopTurnOnDate: Math.round(end.getTime() / 1000),
  } satisfies ShopStatusFields;
}
