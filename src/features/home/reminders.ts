import type { Profile } from '@/core/api/types/account';
import type { OrderCountStats } from '@/core/api/types/orders';
import { Config } from '@/core/config';
import { type AnyDate, isLongAgo } from '@/core/helpers/dates';
import type { CoachMarks } from '@/core/state/types';

const HOURS_BETWEEN_BANK_REMINDERS = Config.FLAVOR === 'prod' ? 24 : 1;
const QUIET_HOURS_AFTER_PENDING_ORDERS = 6;
/** How many steps of the tour `MyStore` the home shows. No page shows the last one. */
const TOUR_STEPS = 2;

/** When the retailer last closed a reminder, as stored on the phone. Null if never. */
type LastTime = AnyDate | null;

/** Whether a launched shop without a bank account should be reminded of it again. */
export function isBankReminderDue(profile: Profile, last: LastTime, now: AnyDate): boolean {
  if (!profile.setupCompleted || profile.account?.accountNumber) return false;
  return isLongAgo(last, HOURS_BETWEEN_BANK_REMINDERS, now);
}

/**
 * Whether to show the reminder about the bank details: when it is due, or while money waits to be settled. A
 * shop with a UPI id never gets it.
 */
export function isBankReminderShown(
  { account }: Profile,
  isDue: boolean,
  counts: OrderCountStats | null,
): boolean {
  const { vpa } = (account?.vpaDetails ?? {}) as { vpa?: string };
  if (account?.accountNumber || vpa) return false;
  return isDue || Boolean(counts?.pendingSettlementAmount);
}

export interface PopupState {
  profile: Profile;
  orderCountStats: OrderCountStats | null;
  coachMarks: CoachMarks | null;
  /** Whether an app update is offered. No popup may cover it. */
  appUpdatePopup: boolean;
  /** Undefined until it has been read from the phone's storage. */
  pendingOrderDismissiblePopupTime: LastTime | undefined;
  now: AnyDate;
}

/** The popup to show over the home, or null. */
export function homePopup({
  profile,
  orderCountStats,
  coachMarks,
  appUpdatePopup,
  pendingOrderDismissiblePopupTime: lastClosed,
  now,
}: PopupState): 'set-up tour' | 'tour' | 'pending orders' | null {
  // In a delisted shop every press opens the re-activation, so a popup could never be closed.
  if (profile.isDelistedStore) return null;
  // Wait for the storage: the welcome dialog may come first, or the popup may have been closed lately.
  if (lastClosed === undefined) return null;
  if (!profile.onHomeDelivery) return 'set-up tour';
  if (appUpdatePopup || !orderCountStats) return null;
  if (coachMarks?.MyStore && coachMarks.MyStore.count < TOUR_STEPS) return 'tour';
  const isAsked = Boolean(orderCountStats.tatBreached);
  return isAsked && isLongAgo(lastClosed, QUIET_HOURS_AFTER_PENDING_ORDERS, now) ? 'pending orders' : null;
}
