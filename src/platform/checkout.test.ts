import { AppState } from 'react-native';
import RazorpayCheckout from 'react-native-razorpay';
import { type CheckoutOptions, openNativeCheckout } from './checkout';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['tells its result a moment after the app is in front again', 'result'],
  ['tells nothing, as after a crash', 'dismissed'],
])('a checkout that %s has ended', async (_, kind) => {
  let tell = (_: Record<string, unknown>) => {};
  jest.mocked(RazorpayCheckout.open).mockReturnValueOnce(new Promise((resolve) => (tell = resolve)));
  const listen = jest.spyOn(AppState, 'addEventListener');
  const end = jest.fn();
  void openNativeCheckout?.({} as CheckoutOptions).then(end);
  const [, appTurns] = listen.mock.lastCall ?? [];

  appTurns?.('background');
  await jest.advanceTimersByTimeAsync(600_000);
  expect(end).not.toHaveBeenCalled();
  appTurns?.('active');
  await jest.advanceTimersByTimeAsync(1000);
  if (kind === 'result') tell({ razorpay_payment_id: 'pay_1' });
  await jest.advanceTimersByTimeAsync(3000);
  expect(end).toHaveBeenCalledWith(expect.objectContaining({ kind }));
});
