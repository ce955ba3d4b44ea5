import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { AuthScreen } from './AuthScreen';

const mockWaiting = new Set<(code: string) => void>();
jest.mock('@/platform/smsCode', () => ({
  onSmsCode: (onCode: (code: string) => void) => {
    mockWaiting.add(onCode);
    return () => mockWaiting.delete(onCode);
  },
}));
const mockSignIn = jest.fn(async () => true);
jest.mock('@/core/session/session', () => ({ signIn: () => mockSignIn() }));

/** HTTP statuses of the next sign-in requests, in order. */
let outcomes: (number | 'lost')[];
let requests: string[];
globalThis.fetch = jest.fn(async (address: string, { body }: { body: string }) => {
  const isSignIn = address.endsWith('/auth/login');
  if (isSignIn || address.endsWith('/auth/send-otp')) requests.push(JSON.parse(body).otp ?? 'send');
  const status = (isSignIn && outcomes.shift()) || 200;
  if (status === 'lost') throw new TypeError('Network request failed');
  const data = { retailer: { id: 1 }, stores: [] };
  return { ok: status === 200, status, text: async () => JSON.stringify({ data }) };
}) as never;

const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function askForCode() {
  requests = [];
  outcomes = [];
  mockSignIn.mockClear();
  const view = renderInApp(<AuthScreen />);
  fireEvent.changeText(screen.getByLabelText('Enter mobile number'), '9000000001');
  press('NEXT');
  press('NEXT');
  await settle();
  expect(requests).toEqual(['send']);
  return view;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the code of an SMS is sent by itself, and only once', async () => {
  await askForCode();
  outcomes = [401];
  const [onCode] = mockWaiting;
  await act(async () => onCode?.('4821'));
  expect(requests).toEqual(['send', '4821']);
  expect(screen.getByText('Wrong OTP')).toBeOnTheScreen();
  expect(mockWaiting.size).toBe(0);
});

test('nobody waits for an SMS when the page has closed', async () => {
  const { unmount } = await askForCode();
  expect(mockWaiting.size).toBe(1);
  unmount();
  expect(mockWaiting.size).toBe(0);
});

test.each([
  ['two bad answers are made up for', [500, 500], 3, null],
  ['three are not', [500, 500, 500], 3, 'Oops! Something went wrong'],
  ['a wrong code is not tried again', [401], 1, 'Wrong OTP'],
])('%s', async (_name, statuses, attempts, message) => {
  await askForCode();
  outcomes = statuses;
  fireEvent.changeText(screen.getByLabelText('OTP'), '1234');
  press('Submit');
  await settle();
  expect(requests.slice(1)).toEqual(Array(attempts).fill('1234'));
  expect(mockSignIn).toHaveBeenCalledTimes(message ? 0 : 1);
  if (message) expect(screen.getByText(message)).toBeOnTheScreen();
});

test.each([
  ['within one try', ['lost', 401], 1],
  ['after a gateway that did not wait for it', [504, 401], 1],
  ['by the next press', ['lost', 'lost', 'lost', 401], 2],
] as const)(
  'a code that a lost answer may have used up is not called wrong %s',
  async (_, answers, presses) => {
    await askForCode();
    outcomes = [...answers];
    fireEvent.changeText(screen.getByLabelText('OTP'), '1234');
    for (let count = 0; count < presses; count += 1) {
      press('Submit');
      await settle();
      expect(screen.getByText('Oops! Something went wrong')).toBeOnTheScreen();
      expect(screen.queryByText('Wrong OTP')).toBeNull();
    }
    // A new code can be requested at once, and a wrong one is reported as wrong again.
    press('RESEND OTP');
    await settle();
    expect(requests.at(-1)).toBe('send');
    outcomes = [401];
    fireEvent.changeText(screen.getByLabelText('OTP'), '1234');
    press('Submit');
    await settle();
    expect(screen.getByText('Wrong OTP')).toBeOnTheScreen();
  },
);

test('a full phone says so, and stores the sign-in later without a new code', async () => {
  await askForCode();
  mockSignIn.mockResolvedValue(false);
  fireEvent.changeText(screen.getByLabelText('OTP'), '1234');
  press('Submit');
  await settle();
  expect(screen.getByText(/storage is full/)).toBeOnTheScreen();
  mockSignIn.mockResolvedValue(true);
  press('Submit');
  await settle();
  expect(screen.queryByText(/storage is full/)).toBeNull();
  expect(requests).toEqual(['send', '1234']);
});

test('the number cannot be changed while its code is being sent', async () => {
  requests = [];
  renderInApp(<AuthScreen />);
  const number = screen.getByLabelText('Enter mobile number');
  fireEvent.changeText(number, '9000000001');
  press('NEXT');
  fireEvent.changeText(number, '900000000');
  expect(number).toHaveDisplayValue('9000000001');
  await settle();
});

test('a mistyped number is named, can be corrected, and gets no code any more', async () => {
  await askForCode();
  expect(screen.getByText(/9000000001/)).toBeOnTheScreen();
  press('Change number');
  expect(mockWaiting.size).toBe(0);
  fireEvent.changeText(screen.getByLabelText('Enter mobile number'), '9000000002');
  press('NEXT');
  await settle();
  expect(screen.getByText(/9000000002/)).toBeOnTheScreen();
  expect(screen.getByLabelText('OTP')).toHaveDisplayValue('');
});

test('another code can be asked for after a minute', async () => {
  await askForCode();
  expect(screen.getByText('Resend OTP in 00:59')).toBeOnTheScreen();
  await settle(59_000);
  expect(screen.getByText('Resend OTP in 00:00')).toBeOnTheScreen();
  await settle(1000);
  press('RESEND OTP');
  await settle();
  expect(requests).toEqual(['send', 'send']);
  expect(screen.getByText('Resend OTP in 00:59')).toBeOnTheScreen();
});
