import { act, screen, userEvent } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { isOnline } from '@/platform/connectivity';
import { ErrorRetry } from './ErrorRetry';
import { renderInApp } from './testing';

jest.mock('@/platform/connectivity', () => ({ isOnline: jest.fn() }));

beforeEach(() => jest.mocked(isOnline).mockResolvedValue(true));

test.each([
  [true, 'Something went wrong', /We are looking into it/],
  [false, 'Connection Error!', /check your network connectivity/],
])('online %s: the page says what failed', async (online, title, explanation) => {
  jest.mocked(isOnline).mockResolvedValue(online);
  renderInApp(<ErrorRetry showImage />);
  expect(await screen.findByText(new RegExp(title, 'i'))).toBeOnTheScreen();
  expect(screen.getByText(explanation)).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test('the small form has no explanation, and its button retries', async () => {
  const retry = jest.fn();
  renderInApp(<ErrorRetry handleRetry={retry} />);
  await userEvent.press(await screen.findByRole('button', { name: 'RETRY' }));
  expect(retry).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/We are looking into it/)).toBeNull();
});

test('pulling down retries too, and the spinner goes after two seconds', async () => {
  const retry = jest.fn();
  renderInApp(<ErrorRetry handleRetry={retry} />);
  await screen.findByText('RETRY');
  jest.useFakeTimers();
  const refreshControl = () => screen.UNSAFE_getByType(RefreshControl).props;
  act(() => refreshControl().onRefresh());
  expect(retry).toHaveBeenCalledTimes(1);
  expect(refreshControl().refreshing).toBe(true);
  act(() => void jest.advanceTimersByTime(2000));
  expect(refreshControl().refreshing).toBe(false);
  jest.useRealTimers();
});
