import { onSmsCode } from './smsCode';

const mockListeners = new Set<(message: string) => void>();
jest.mock('react-native-otp-verify', () => ({
  getHash: async () => ['FA+9qCX9VSu'],
  getOtp: async () => true,
  addListener: (hear: (message: string) => void) => {
    mockListeners.add(hear);
    return { remove: () => mockListeners.delete(hear) };
  },
}));
const settle = () => new Promise(process.nextTick);
const arrive = (message: string) => {
  for (const hear of mockListeners) hear(message);
};

test.each([
  ['4821 is your sign-in code. FA+9qCX9VSu', ['4821']],
  ['Your order 123456 is ready, code 0042', ['0042']],
  ['Call 9876543210', []],
  ['Timeout Error.', []],
])('of "%s" the retailer needs %j', async (message, codes) => {
  const heard: string[] = [];
  const stop = onSmsCode((code) => heard.push(code));
  await settle();
  arrive(message);
  expect(heard).toEqual(codes);
  stop();
});

test('whoever stops waiting hears of no later code, however early they stop', async () => {
  const hear = jest.fn();
  const stopLate = onSmsCode(hear);
  await settle();
  stopLate();
  onSmsCode(hear)();
  await settle();
  arrive('4821 is your sign-in code');
  expect(hear).not.toHaveBeenCalled();
  expect(mockListeners.size).toBe(0);
});
