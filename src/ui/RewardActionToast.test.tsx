import { act, screen } from '@testing-library/react-native';
import { showCoins } from '@/core/state/rewards';
import type { RewardActionData } from '@/core/state/types';
import { RewardActionToast } from './RewardActionToast';
import { renderInApp } from './testing';

test.each<[RewardActionData, string]>([
  [{ value: 5, type: 'Credit' }, '+5'],
  [{ value: 0, type: 'Credit' }, '+0'],
  [{ value: 40, type: 'Debit' }, '-40'],
])('%j reads %s, for four seconds', (reward, text) => {
  jest.useFakeTimers();
  const { store } = renderInApp(<RewardActionToast />);
  act(() => showCoins(store.dispatch, reward));
  expect(screen.getByText(text, { exact: false })).toBeOnTheScreen();
  act(() => void jest.advanceTimersByTime(3999));
  expect(screen.queryByText(text, { exact: false })).not.toBeNull();
  act(() => void jest.advanceTimersByTime(1));
  expect(screen.queryByText(text, { exact: false })).toBeNull();
  jest.useRealTimers();
});
