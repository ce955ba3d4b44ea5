import type { Profile } from '@/core/api/types/account';
import type { OrderCountStats } from '@/core/api/types/orders';
import { Config } from '@/core/config';
import { type AnyDate, isLongAgo } from '@/core/helpers/dates';
import type { CoachMarks } from '@/core/state/types';

const HOURS_BETWEEN_BANK_REMINDERS = Config.FLAVOR === 'prod' ? 24 : 1;
const QUIET_HOURS_AFTER_PENDING_ORDERS = 6;
/** Steps of the tour that begins on the home; the ones after them wait for another page. */
const TOUR_STEPS = 2;

/** When the retailer last put a reminder away, as the phone has kept it. */
type LastTime = AnyDate | null;

/** Whether to ask the owner of a launched shop for the bank details once more. */
export function isBankReminderDue(profile: Profile, last: LastTime, now: AnyDate): boolean {
  if (!profile.setupCompleted || profile.account?.accountNumber) return false;
  return isLongAgo(last, HOURS_BETWEEN_BANK_REMINDERS, now);
}

/** Money that waits for an account is a reason to ask at any time. Nobody with a UPI id is asked. */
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
  /** An update of the app is on offer; one thing at a time. */
  appUpdatePopup: boolean;
  /** Undefined until the phone's storage has been read. */
  pendingOrderDismissiblePopupTime: LastTime | undefined;
  now: AnyDate;
}

/** What pops up over the home, if anything. */
export function homePopup({
  profile,
  orderCountStats,
  coachMarks,
  appUpdatePopup,
  pendingOrderDismissiblePopupTime: lastClosed,
  now,
}: PopupState): 'set-up tour' | 'tour' | 'pending orders' | null {
  // On a delisted shop every press leads to its re-activation, so that nothing could be put away.
  if (profile.isDelistedStore) return null;
  // Until the storage is read nobody knows whether the welcome comes first, or the popup was put away.
  if (lastClosed === undefined) return null;
  if (!profile.onHomeDelivery) return 'set-up tour';
  if (appUpdatePopup || !orderCountStats) return null;
  if (coachMarks?.MyStore && coachMarks.MyStore.count < TOUR_STEPS) return 'tour';
  const isAsked = Boolean(orderCountStats.tatBreached);
  return isAsked && isLongAgo(lastClosed, QUIET_HOURS_AFTER_PENDING_ORDERS, now) ? 'pending orders' : null;
}
