import { screen, userEvent } from '@testing-library/react-native';
import type { OrderSummary } from '@/core/api/types/orders';
import { trackTap } from '@/core/services/trackTap';
import { renderInApp } from '@/ui/testing';
import { OrderListItem } from './OrderListItem';

jest.mock('@/core/services/trackTap');

const order: OrderSummary = {
  id: 7,
  customer: { name: 'Asha Rao' },
  productCount: 3,
  totalBill: 120,
  payment: { mode: 'CASH', status: 'PENDING' },
  status: 'PENDING',
};

const show = (change: Partial<OrderSummary> = {}) =>
  renderInApp(<OrderListItem order={{ ...order, ...change }} refreshList={jest.fn()} />);

test.each<[string, Partial<OrderSummary>, string, string | null]>([
  ['its bill', {}, '3 Items  ·  ₹120  ·  CASH', null],
  [
    'what is to be paid, without a bill',
    { totalBill: 0, payment: { payableAmount: 240 } },
    '3 Items  ·  ₹240',
    null,
  ],
  ['no amount as ₹0', { totalBill: undefined, payment: undefined }, '3 Items  ·  ₹0', null],
  ['a customer without a name', { customer: {} }, 'User', 'Asha Rao'],
  ['an order that is fetched', { deliveryMode: 'STORE PICKUP' }, 'PICKUP', 'DELIVERY'],
  ['an order that waits too long', { tag: 'DELAYED' }, 'DELAYED', null],
  ['how it ended, and no longer its delay', { status: 'DELIVERED', tag: 'DELAYED' }, 'DELIVERED', 'DELAYED'],
])('a row shows %s', (_, change, shown, hidden) => {
  show(change);
  expect(screen.getByText(shown)).toBeVisible();
  if (hidden) expect(screen.queryByText(hidden)).toBeNull();
});

test('a row is one button that opens its order, also one without an id of its own', async () => {
  const { navigated } = show({ id: undefined, orderId: 9 });
  await userEvent.press(screen.getByRole('button', { name: /Asha Rao/ }));
  expect(navigated).toMatchObject([{ payload: { name: 'OrderDetails', params: { orderId: 9 } } }]);
  expect(trackTap).toHaveBeenCalledWith(
    expect.objectContaining({ button: 'Navigate to Order Details', orderId: 9, deliveryStatus: 'PENDING' }),
  );
});
