import { act, screen, userEvent, within } from '@testing-library/react-native';
import { NO_ANSWER } from '@/core/api/http';
import type { Wallet } from '@/core/api/types/wallet';
import { rewardsLoad, rewardsRedeem } from '@/core/api/walletApi';
import { logButtonClick, logEvent } from '@/core/services/engagementTracking';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { GetPointsScreen } from '../lists/GetPointsScreen';
import { RewardsScreen } from '../lists/RewardsScreen';
import { RetailersRewardScreen } from './RetailersRewardScreen';

jest.mock('@/core/api/walletApi');
jest.mock('@/core/services/engagementTracking');
jest.mock('@/platform/toast');

const bags = { code: 'bags', name: 'Bags', coin: 50, redeemLimit: 2, is_applicable: true };
const answerWith = (data: Wallet) => ({ ok: true, status: 200, data: { data } }) as const;
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

async function open(data: Wallet, page = <RetailersRewardScreen />) {
  jest.mocked(rewardsLoad).mockResolvedValue(answerWith(data));
  const view = renderInApp(page, { main: { rewards: { data } } });
  await act(async () => {});
  return view;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each([
  [30, {}, '20 coins more to unlock'],
  [50, { is_applicable: false }, 'Rewards not applicable'],
  [50, { coin: null }, 'Rewards not applicable'],
])('with %i coins, redeeming a reward with %j only says "%s"', async (balance, terms, toast) => {
  await open({ balance, debitEvents: [{ ...bags, ...terms }] });
  await press('REDEEM');
  expect(showToast).toHaveBeenCalledWith(toast);
  expect(rewardsRedeem).not.toHaveBeenCalled();
});

test('the wallet of a redeem holds against an older load, and when the next load fails', async () => {
  const before = { balance: 50, debitEvents: [bags] };
  let answerOlder = () => {};
  const older = new Promise<ReturnType<typeof answerWith>>((resolve) => {
    answerOlder = () => resolve(answerWith(before));
  });
  jest.mocked(rewardsLoad).mockResolvedValue(NO_ANSWER).mockReturnValueOnce(older);
  jest.mocked(rewardsRedeem).mockResolvedValue(answerWith({ ...before, balance: 0 }));
  const { store } = renderInApp(<RetailersRewardScreen />, { main: { rewards: { data: before } } });
  await press('REDEEM');
  expect(await screen.findByText('Your Order has been recorded!')).toBeTruthy();
  await act(async () => answerOlder());

  expect(rewardsLoad).toHaveBeenCalledTimes(2);
  expect(store.getState().main).toMatchObject({
    rewards: { data: { balance: 0 } },
    rewardActionData: { value: 50, type: 'Debit' },
  });
  expect(logEvent).toHaveBeenCalledWith('Item bought', { totalCoins: 50, spendCoins: 50, item: 'Bags' });
});

const earlier = { id: 1, name: 'Bags', type: 'Debit', amount: 50 };

test.each([
  ['only an earlier purchase', [], /Something Went Wrong/],
  ['coins earned meanwhile', [{ id: 2, name: 'Bonus', type: 'Credit', amount: 50 }], /Something Went Wrong/],
  ['its price spent', [{ id: 2, name: 'Reward taken', type: 'Debit', amount: '50' }], /has been recorded/],
])('after a lost redeem, a history with %s decides', async (_, added, told) => {
  await open({ balance: 50, debitEvents: [bags], transactions: [earlier] });
  jest.mocked(rewardsRedeem).mockResolvedValue(NO_ANSWER);
  jest
    .mocked(rewardsLoad)
    .mockResolvedValue(answerWith({ debitEvents: [bags], transactions: [...added, earlier] }));
  await press('REDEEM');
  expect(await screen.findByText(told)).toBeTruthy();
});

test('a lost redeem is not called a failure while the wallet can’t be asked', async () => {
  await open({ balance: 50, debitEvents: [bags] });
  jest.mocked(rewardsRedeem).mockResolvedValue(NO_ANSWER);
  jest.mocked(rewardsLoad).mockResolvedValue(NO_ANSWER);
  await press('REDEEM');
  expect(await screen.findByText(/may already have been recorded/)).toBeTruthy();
});

test('the hub shows five moves, and reports what its link to the rewards leads to', async () => {
  const transactions = [1, 2, 3, 4, 5, 6].map((id) => ({ id, name: 'Card shared', amount: 5 }));
  await open({ transactions, debitEvents: [bags, { code: 'scale', name: 'Scale', coin: 9 }] });
  expect(screen.getAllByText('Card shared')).toHaveLength(5);
  await userEvent.press(within(screen.getByLabelText('Rewards')).getByRole('button', { name: 'View All' }));
  expect(logButtonClick).toHaveBeenCalledWith({
    BUTTON: 'See all rewards',
    availableTasks: '["Bags"]',
    lockedRewards: '["Scale"]',
    totalAvailableTasks: 1,
    totalLockedTasks: 1,
  });
});

test('an amount that the wallet leaves out is not shown', async () => {
  const missing = { code: 'share', name: 'Share', coin: null };
  await open({ creditEvents: [missing], debitEvents: [missing], transactions: [{ id: 1, amount: null }] });
  expect(screen.queryByText(/null/)).toBeNull();
});

test('at most one question is open', async () => {
  await open({});
  await press('How can i use these coins?');
  expect(screen.getByRole('button', { expanded: true })).toHaveTextContent('How can i use these coins?');
  await press('How can i use these coins?');
  expect(screen.queryByRole('button', { expanded: true })).toBeNull();
});

test.each([GetPointsScreen, RewardsScreen])('%p takes a missing list for an empty one', async (Screen) => {
  await open({ balance: 5 }, <Screen />);
  expect(screen.getByText('No Data Found')).toBeTruthy();
});
