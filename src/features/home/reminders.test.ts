import type { Profile } from '@/core/api/types/account';
import { homePopup, isBankReminderDue, isBankReminderShown, type PopupState } from './reminders';

const now = new Date('2025-06-10T12:00:00+05:30');
const hoursAgo = (hours: number) => new Date(now.getTime() - hours * 3_600_000).toISOString();

const launched: Profile = { code: 7, setupCompleted: true, onHomeDelivery: true };

test.each<[string, Partial<Profile>, string | null, boolean]>([
  ['never reminded', {}, null, true],
  ['reminded a moment ago', {}, hoursAgo(0.9), false],
  ['reminded an hour ago', {}, hoursAgo(1), true],
  ['reminded by a clock that was a year ahead', {}, hoursAgo(-8760), true],
  ['an unreadable time', {}, 'yesterday', true],
  ['an account is there', { account: { accountNumber: '123' } }, null, false],
  ['not launched yet', { setupCompleted: false }, null, false],
])('the bank reminder, %s', (_, profile, last, isDue) => {
  expect(isBankReminderDue({ ...launched, ...profile }, last, now)).toBe(isDue);
});

test.each<[string, Profile['account'], boolean, number | undefined, boolean]>([
  ['money waits', { vpaDetails: {} }, false, 250, true],
  ['it is due', null, true, 0, true],
  ['neither', null, false, 0, false],
  ['a UPI id gets the money', { vpaDetails: { vpa: 'asha@bank' } }, true, 250, false],
  ['an account gets the money', { accountNumber: '123' }, true, 250, false],
])('the bank reminder on the home, %s', (_, account, isDue, pendingSettlementAmount, isShown) => {
  expect(isBankReminderShown({ ...launched, account }, isDue, { pendingSettlementAmount })).toBe(isShown);
});

const inSetUp = { ...launched, onHomeDelivery: false };
const waiting: PopupState = {
  profile: launched,
  orderCountStats: { tatBreached: 2 },
  coachMarks: { MyStore: { count: 2, lastCheck: null } },
  appUpdatePopup: false,
  pendingOrderDismissiblePopupTime: null,
  now,
};

test.each<[string, Partial<PopupState>, ReturnType<typeof homePopup>]>([
  ['orders wait for too long', {}, 'pending orders'],
  ['no order waits for too long', { orderCountStats: { tatBreached: 0 } }, null],
  ['the tour comes first', { coachMarks: { MyStore: { count: 1, lastCheck: null } } }, 'tour'],
  ['put away 5 hours ago', { pendingOrderDismissiblePopupTime: hoursAgo(5.9) }, null],
  ['put away 6 hours ago', { pendingOrderDismissiblePopupTime: hoursAgo(6) }, 'pending orders'],
  ['an update is on offer', { appUpdatePopup: true }, null],
  ['storage is not read yet', { pendingOrderDismissiblePopupTime: undefined }, null],
  ['the orders are not counted yet', { orderCountStats: null }, null],
  ['the shop is delisted', { profile: { ...launched, isDelistedStore: true } }, null],
  ['the shop is not live', { profile: inSetUp }, 'set-up tour'],
  [
    'the shop is not live and an update was on offer',
    { profile: inSetUp, appUpdatePopup: true },
    'set-up tour',
  ],
])('what pops up when %s', (_, state, popup) => {
  expect(homePopup({ ...waiting, ...state })).toBe(popup);
});
