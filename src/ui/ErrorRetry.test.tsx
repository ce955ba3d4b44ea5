import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, screen, userEvent } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { ErrorRetry } from './ErrorRetry';
import { renderInApp } from './testing';

const SERVER = ['Something went wrong!', /We are looking into it/] as const;
const CONNECTION = ['Connection Error!', /check your network connectivity/] as const;

const network =
  (isConnected: boolean, isInternetReachable: boolean | null, type = 'wifi') =>
  async () =>
    ({ type, isConnected, isInternetReachable }) as NetInfoState;

beforeEach(() => jest.mocked(NetInfo.fetch).mockImplementation(network(true, true)));
afterEach(() => jest.useRealTimers());

test.each([
  ['is online', network(true, true), SERVER],
  ['has no network', network(false, false), CONNECTION],
  ['has a network that leads nowhere yet', network(true, null), CONNECTION],
  ['has not looked yet', network(false, false, 'unknown'), SERVER],
  ['fails to tell', () => Promise.reject(new Error('no permission')), SERVER],
  ['never answers', () => new Promise<never>(() => undefined), SERVER],
])(
  'the phone %s: within three seconds the page says what failed',
  async (_case, check, [title, explanation]) => {
    jest.useFakeTimers();
    jest.mocked(NetInfo.fetch).mockImplementation(check);
    renderInApp(<ErrorRetry showImage />);
    await act(() => jest.advanceTimersByTimeAsync(3000));
    expect(screen.getByText(title)).toBeOnTheScreen();
    expect(screen.getByText(explanation)).toBeOnTheScreen();
    expect(screen.queryByRole('button')).toBeNull();
  },
);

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
});
