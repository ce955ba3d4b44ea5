import { rewardsRedeem } from '@/core/api/walletApi';
import { logout, profileLoadSuccess, shopChanged, updateState } from './actions';
import { coinsForThisShop, showCoins } from './rewards';
import { createStore, stateStore } from './store';

jest.mock('@/core/api/walletApi', () => ({
  rewardsRedeem: jest.fn(async () => ({ ok: true, status: 200, data: { data: {} } })),
}));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => jest.useRealTimers());

test('each reward is shown for four seconds, also when another one came shortly before', () => {
  const { dispatch, getState } = createStore();
  const shown = () => getState().main.rewardActionData;

  showCoins(dispatch, { value: 5, type: 'Credit' });
  jest.advanceTimersByTime(3000);
  const second = { value: 40, type: 'Debit' } as const;
  showCoins(dispatch, second);
  jest.advanceTimersByTime(3999);
  expect(shown()).toEqual(second);
  jest.advanceTimersByTime(1);
  expect(shown()).toBeNull();
});

test.each([
  ['is still there', [], [undefined], 5],
  ['has gone on to another shop', [shopChanged()], [11], undefined],
  ['has signed out', [logout()], [], undefined],
])('coins go to the shop that earned them when the retailer %s', async (_, meanwhile, shops, shown) => {
  const { dispatch, getState } = stateStore;
  dispatch(profileLoadSuccess({ data: { code: 11 } }));
  dispatch(updateState({ rewardActionData: null }));
  jest.mocked(rewardsRedeem).mockClear();

  const earn = coinsForThisShop(dispatch);
  for (const action of meanwhile) dispatch(action);
  earn('accept_order');
  await new Promise(setImmediate);
  expect(jest.mocked(rewardsRedeem).mock.calls.map(([, shop]) => shop)).toEqual(shops);
  expect(getState().main.rewardActionData?.value).toBe(shown);
});
