import { onSmsCode } from './smsCode';

const mockListeners = new Set<(message: string) => void>();
jest.mock('react-native-otp-verify', () => ({
  getHash: async () => ['FA+9qCX9VSu'],
  getOtp: async () => true,
  addListener: (listener: (message: string) => void) => {
    mockListeners.add(listener);
    return { remove: () => mockListeners.delete(listener) };
  },
}));
const settle = () => new Promise(process.nextTick);
const arrive = (message: string) => {
  for (const listener of mockListeners) listener(message);
};

test.each([
  ['4821 is your sign-in code. FA+9qCX9VSu', ['4821']],
  ['Your order 123456 is ready, code 0042', ['0042']],
  ['Call 9876543210', []],
  ['Timeout Error.', []],
])('of "%s" the retailer needs %j', async (message, codes) => {
  const received: string[] = [];
  const stop = onSmsCode((code) => received.push(code));
  await settle();
  arrive(message);
  expect(received).toEqual(codes);
  stop();
});

test('no code is reported after the waiting has been stopped, however early that was', async () => {
  const onCode = jest.fn();
  const stopLate = onSmsCode(onCode);
  await settle();
  stopLate();
  onSmsCode(onCode)();
  await settle();
  arrive('4821 is your sign-in code');
  expect(onCode).not.toHaveBeenCalled();
  expect(mockListeners.size).toBe(0);
});
