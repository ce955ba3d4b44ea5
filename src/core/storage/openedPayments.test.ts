import AsyncStorage from '@react-native-async-storage/async-storage';
import { setRetailerId } from './appStorage';
import {
  forgetPayment,
  getOpenedPayments,
  isBeingConfirmed,
  keepPayment,
  notePayment,
  type OpenedPayment,
} from './openedPayments';

const MINUTE_MS = 60_000;

const paymentOf = (orderId: string, state: OpenedPayment['state'] = 'unpaid'): OpenedPayment => ({
  purpose: 'cart 7',
  orderId,
  amount: 46_200,
  openAt: Date.now(),
  state,
});
const ids = async () => (await getOpenedPayments()).map(({ orderId }) => orderId);
const stored = async () => JSON.parse((await AsyncStorage.getItem('unconfirmedPayments')) ?? '{}');

beforeEach(async () => {
  await AsyncStorage.clear();
  await setRetailerId(1);
});

test('a second payment for the same cart leaves the first one stored', async () => {
  await keepPayment(paymentOf('order_1'));
  await keepPayment(paymentOf('order_2'));
  expect(await ids()).toEqual(['order_1', 'order_2']);
});

test('only the first caller settles a payment, and a late answer doesn’t bring it back', async () => {
  const payment = paymentOf('order_1');
  await keepPayment(payment);
  expect(await Promise.all([forgetPayment(payment), forgetPayment(payment)])).toEqual([true, false]);
  await notePayment(payment, 'unsure');
  expect(await ids()).toEqual([]);
});

test.each([
  ['paid', 60 * 24 * 6, true],
  ['paid', 60 * 24 * 8, false],
  ['unsure', 29, true],
  ['unsure', 31, false],
  ['unpaid', 0, false],
] as const)('"%s" for %i minutes keeps the retailer from paying again: %s', (state, minutes, isLocked) => {
  const openAt = Date.now() - minutes * MINUTE_MS;
  expect(isBeingConfirmed({ ...paymentOf('order_1', state), openAt })).toBe(isLocked);
});

test('a payment that a full phone can’t store is known until the app ends, and stored with the next', async () => {
  jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error('disk is full'));
  await keepPayment(paymentOf('order_1'));
  expect(await stored()).toEqual({});
  expect(await ids()).toEqual(['order_1']);
  await keepPayment(paymentOf('order_2'));
  expect(Object.keys((await stored())[1])).toEqual(['order_1', 'order_2']);
});

test('a payment that is kept while the storage can’t be read leaves the others stored', async () => {
  await keepPayment(paymentOf('order_1'));
  jest.mocked(AsyncStorage.multiGet).mockRejectedValueOnce(new Error('locked'));
  await keepPayment(paymentOf('order_2'), '1');
  expect(await ids()).toEqual(['order_1', 'order_2']);
});
