import { screen, userEvent } from '@testing-library/react-native';
import type { CustomOrderItem, OrderStatus } from '@/core/api/types/orders';
import { logEvent } from '@/core/services/engagementTracking';
import { renderInApp } from '@/ui/testing';
import { OrderCustomProductItem } from './OrderCustomProductItem';

jest.mock('@/core/services/engagementTracking');

function show(item: Partial<CustomOrderItem>, status: OrderStatus = 'PENDING') {
  const product = { retailerProductId: 5, name: 'Fresh coconut', quantity: 1, ...item };
  const edit = jest.fn();
  const updateQuantity = jest.fn();
  renderInApp(
    <OrderCustomProductItem
      product={product}
      itemIndex={2}
      orderDetails={{ orderId: 9, status }}
      deliveryStatus={status}
      handleEditCustomProduct={edit}
      updateCustomOrderItemQty={updateQuantity}
    />,
    { main: { profile: { code: 7, displayName: 'Asha Stores' } } },
  );
  return { product, edit, updateQuantity };
}
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

test.each(['PENDING', 'READY FOR ORDER CREATION'] as const)(
  'in an order that is %s, an item without a price gets that first',
  async (status) => {
    const { product, edit } = show({ measurement: '2 pieces' }, status);
    expect(screen.queryByRole('button', { name: 'Qty +' })).toBeNull();
    await press('Add Price');
    expect(edit).toHaveBeenCalledWith(product);
    expect(logEvent).toHaveBeenLastCalledWith('CustomProductAddPrice_Clicked', {
      screen: 'Orders Details',
      orderId: 9,
      Store_Id: 7,
      Store_Name: 'Asha Stores',
      customProduct: product,
      quantity: 1,
      sellingPrice: undefined,
      unit: '2 pieces',
    });
  },
);

test.each([
  ['Qty +', 12, 13],
  ['Qty −', 1, 0],
  ['Remove', 4, 0],
  ['Add', 0, 1],
])('%s makes %i pieces %i', async (name, quantity, changed) => {
  const { updateQuantity } = show({ sellingPrice: 40, quantity });
  await press(name);
  expect(updateQuantity.mock.calls).toEqual([[2, changed]]);
});

test('an order that is on its way shows the price only', () => {
  show({ sellingPrice: 12.5, quantity: 3 }, 'OUT FOR DELIVERY');
  expect(screen.getByText('₹37.50')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button', { disabled: false })).toEqual([]);
});
