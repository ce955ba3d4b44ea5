import AsyncStorage from '@react-native-async-storage/async-storage';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import RazorpayCheckout from 'react-native-razorpay';
import { Config } from '@/core/config';
import { useNavigator } from '@/core/navigation/routes';
import { setRetailerId } from '@/core/storage/appStorage';
import { getOpenedPayments } from '@/core/storage/openedPayments';
import { WebPage } from '@/platform/WebPage';
import { renderInApp } from '../testing';
import { CheckoutPage } from './CheckoutPage';
import { type CheckoutEnd, useCheckout } from './useCheckout';

jest.mock('@/platform/WebPage', () => ({ WebPage: () => null }));

const ORDER = {
  purpose: 'plan 41',
  order_id: 'order_1',
  amount: 25000,
  currency: 'INR',
  name: 'Kirovo',
} as const;
const IDS = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'order_1' };
const profile = { code: 41, displayName: 'Asha Stores', phoneNumber: 9876543210, email: '' };
const gateway = jest.mocked(RazorpayCheckout.open);
const page = () => screen.UNSAFE_queryByType(WebPage)?.props;

type Checkout = ReturnType<typeof useCheckout>;

interface Props {
  idField: keyof typeof IDS;
  onDraw: (checkout: Checkout, navigator: ReturnType<typeof useNavigator>) => void;
}

function Screen({ idField, onDraw }: Props) {
  const checkout = useCheckout(idField);
  onDraw(checkout, useNavigator());
  return <CheckoutPage page={checkout.page} />;
}

async function startPaying(idField: keyof typeof IDS = 'razorpay_payment_id') {
  let checkout!: Checkout;
  renderInApp(<Screen idField={idField} onDraw={(drawn) => (checkout = drawn)} />, { main: { profile } });
  let end!: Promise<CheckoutEnd | undefined>;
  await act(async () => {
    end = checkout.pay(ORDER);
  });
  async function endAfter(step: () => void) {
    await act(async () => {
      step();
      await end;
    });
    return end;
  }
  return { end, endAfter, payAgain: () => checkout.pay(ORDER) };
}

beforeEach(async () => {
  gateway.mockClear();
  Config.RZP_KEY = '';
  await AsyncStorage.clear();
  await setRetailerId(1);
});

const { razorpay_payment_id: paymentId, ...WITHOUT_PAYMENT } = IDS;
const AS_TEXT = { description: JSON.stringify({ error: { metadata: { payment_id: paymentId } } }) };

test.each([
  ['razorpay_payment_id', { end: 'result', ...IDS }, 'paid', { state: 'paid', paymentId }],
  ['razorpay_payment_id', { end: 'result', ...WITHOUT_PAYMENT }, 'no id', { state: 'unpaid' }],
  ['razorpay_order_id', { end: 'result', ...WITHOUT_PAYMENT }, 'paid', { state: 'paid' }],
  ['razorpay_payment_id', { end: 'rejected', ...AS_TEXT }, 'rejected', { state: 'unpaid', paymentId }],
  ['razorpay_payment_id', { end: 'rejected' }, 'rejected', { state: 'unpaid' }],
  ['razorpay_payment_id', { end: 'dismissed' }, 'dismissed', { state: 'unpaid' }],
] as const)('who waits for %s and hears %j from the page gets "%s"', async (field, report, kind, known) => {
  const { endAfter } = await startPaying(field);
  act(() => page()?.onResult({ height: 400 }));
  const opened = { purpose: 'plan 41', orderId: 'order_1', amount: 25000, openAt: expect.any(Number) };
  // Stored before the checkout ends, in case Android ends the app during the payment.
  expect(await getOpenedPayments()).toEqual([{ ...opened, state: 'unpaid' }]);
  const payment = { ...opened, ...known };
  expect(await endAfter(() => page()?.onResult(report))).toEqual({ kind, payment });
  expect(page()).toBeUndefined();
  expect(await getOpenedPayments()).toEqual([payment]);
});

test('a second press opens nothing, and closing the page is a dismissal', async () => {
  const { endAfter, payAgain } = await startPaying();
  expect(await payAgain()).toBeUndefined();
  expect(page()?.url).toMatch(/\/checkout\?order_id=order_1&amount=25000&currency=INR&name=Kirovo$/);
  const close = screen.getByRole('button', { name: /close/i });
  expect(await endAfter(() => fireEvent.press(close))).toMatchObject({ kind: 'dismissed' });
});

test('a screen that was left waits for no page and opens none', async () => {
  const { end, payAgain } = await startPaying();
  screen.unmount();
  expect(await end).toMatchObject({ kind: 'dismissed' });
  expect(await payAgain()).toBeUndefined();
});

test("a page that another one covers doesn't open the gateway's own checkout over it", async () => {
  Config.RZP_KEY = 'test key';
  let covered!: { checkout: Checkout; navigator: ReturnType<typeof useNavigator> };
  const draw: Props['onDraw'] = (checkout, navigator) => (covered ??= { checkout, navigator });
  renderInApp(<Screen idField="razorpay_payment_id" onDraw={draw} />, { main: { profile } });
  act(() => covered.navigator.dispatch(StackActions.push('Tested')));
  await act(async () => expect(await covered.checkout.pay(ORDER)).toBeUndefined());
  expect(gateway).not.toHaveBeenCalled();
});

test("with a key the gateway's own checkout opens, and its id is kept for who paid, though they have left", async () => {
  Config.RZP_KEY = 'test key';
  let answer = (_: typeof IDS) => {};
  gateway.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const { end } = await startPaying();
  expect(page()).toBeUndefined();
  expect(gateway).toHaveBeenCalledWith({
    key: 'test key',
    order_id: 'order_1',
    amount: 25000,
    currency: 'INR',
    name: 'Kirovo',
    image: expect.stringContaining('app_icon'),
    prefill: { email: Config.OPERATIONS_EMAIL, contact: '919876543210', name: 'Asha Stores' },
    theme: { color: '#2b2ba0' },
    modal: { escape: false, confirm_close: true },
  });
  screen.unmount();
  await setRetailerId(2);
  answer(IDS);
  await end;
  expect(await getOpenedPayments()).toEqual([]);
  await setRetailerId(1);
  expect(await getOpenedPayments()).toMatchObject([{ state: 'paid', paymentId: 'pay_1' }]);
});

test("closing the gateway's own checkout is a rejection", async () => {
  Config.RZP_KEY = 'test key';
  expect(await (await startPaying()).end).toMatchObject({ kind: 'rejected' });
});
