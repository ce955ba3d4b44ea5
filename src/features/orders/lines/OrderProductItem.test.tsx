import { screen, userEvent, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { OrderItem } from '@/core/api/types/orders';
import { logButtonClick } from '@/core/services/engagementTracking';
import { renderInApp } from '@/ui/testing';
import { OrderProductItem } from './OrderProductItem';

jest.mock('@/core/services/engagementTracking');

type Props = ComponentProps<typeof OrderProductItem>;

const dal: OrderItem = { retailerProductId: 1, name: 'Toor Dal', quantity: 2, sellingPrice: 12.5 };

function show(line: Partial<OrderItem> = {}, props: Partial<Props> = {}) {
  const product = { ...dal, ...line };
  const calls = {
    updateOrderItemQty: jest.fn(),
    handleEditProduct: jest.fn(),
    handleReplaceProductReq: jest.fn(),
    updatePopupCount: jest.fn(),
  };
  renderInApp(
    <OrderProductItem
      product={product}
      itemIndex={3}
      deliveryStatus="PENDING"
      productReplaced={false}
      {...calls}
      {...props}
    />,
  );
  return { product, ...calls };
}

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => userEvent.press(button(name));
/** The enabled buttons, in the order of the line. */
const offered = () =>
  screen
    .queryAllByRole('button', { disabled: false })
    .map((each) => each.props.accessibilityLabel ?? within(each).getByText(/./).props.children);

const removed = { quantity: 0, tag: 'MARKED_UNSERVICEABLE' } as const;
const all = ['Qty −', 'Qty +', 'Edit Price', 'Remove', 'Replace'];

test.each<[string, Partial<OrderItem>, Partial<Props>, string[]]>([
  ['a line of a new order', {}, {}, all],
  ['a line of an order to be dispatched', {}, { deliveryStatus: 'READY TO SHIP' }, all],
  ['a line of an order that the customer looks at', {}, { deliveryStatus: 'IN MODIFICATION' }, []],
  ['the last piece of a line', { quantity: 1 }, {}, ['Qty +', 'Edit Price', 'Remove', 'Replace']],
  ['as many pieces as there can be', { quantity: 12 }, {}, ['Qty −', 'Edit Price', 'Remove', 'Replace']],
  ['fewer pieces than were ordered', { quantity: 24 }, { mostPieces: 25 }, all],
  ['a removed line', removed, {}, ['Add']],
  ['a replaced line', removed, { productReplaced: true }, ['Add']],
  ['its replacement', {}, { productReplaced: true }, ['Qty −', 'Qty +', 'Edit Price']],
  ['a free sample', { freeItem: true }, {}, []],
  ['a flash-sale product', { isFlashSaleProduct: true }, {}, []],
  ['an app-exclusive product', { isAppExclusiveProduct: true }, {}, ['Remove', 'Replace']],
])('%s offers its controls', (_case, line, props, names) => {
  show(line, props);
  expect(offered()).toEqual(names);
});

test.each<[string, Partial<OrderItem>, number]>([
  ['Qty +', {}, 3],
  ['Qty −', {}, 1],
  ['Remove', {}, 0],
  ['Add', removed, 1],
])('%s asks for another quantity', async (name, line, quantity) => {
  const { product, updateOrderItemQty } = show(line);
  await press(name);
  expect(updateOrderItemQty.mock.calls).toEqual([[3, quantity, false]]);
  expect(logButtonClick).toHaveBeenLastCalledWith(
    expect.objectContaining({ productName: 'Toor Dal', quantity: product.quantity }),
  );
});

test('a product that was just added leaves with its last piece', async () => {
  const { updateOrderItemQty } = show({ quantity: 1 }, { newlyAddedProduct: true, productReplaced: true });
  await press('Qty −');
  expect(updateOrderItemQty.mock.calls).toEqual([[3, 0, true]]);
});

test('the first change waits until its warning was read', async () => {
  const calls = show({}, { shouldShowModifyPopup: true });
  await press('Edit Price');
  expect(calls.updatePopupCount).toHaveBeenCalledTimes(1);
  await press('GO BACK');
  expect(screen.queryByText('Modify Order?')).toBeNull();
  expect(calls.handleEditProduct).not.toHaveBeenCalled();

  await press('Edit Price');
  await press('CONTINUE');
  expect(calls.handleEditProduct.mock.calls).toEqual([[calls.product, false]]);
  expect(screen.queryByText('Modify Order?')).toBeNull();
});
