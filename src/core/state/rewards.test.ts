import { showCoins } from './rewards';
import { createStore } from './store';

test('each reward is shown for four seconds, also when another one came shortly before', () => {
  jest.useFakeTimers();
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
