import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { PeriodBar } from './PeriodBar';
import { monthOf } from './selectedDate';

afterEach(() => jest.useRealTimers());

test('on the first of a month the arrow leads on to it, without the screen being opened anew', async () => {
  jest.useFakeTimers({ now: new Date('2024-06-30T23:59:58') });
  renderInApp(<PeriodBar selectedDate={monthOf(new Date(), new Date())} onChange={() => {}} />);
  expect(screen.getByRole('button', { name: 'Next month' })).toBeDisabled();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByRole('button', { name: 'Next month' })).toBeEnabled();
});
