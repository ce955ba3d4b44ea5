import { screen, userEvent } from '@testing-library/react-native';
import { type Answer, send } from '@/core/api/http';
import type { Order } from '@/core/api/types/orders';
import { renderInApp } from '@/ui/testing';
import { OrderDetailsScreen } from './OrderDetailsScreen';

jest.mock('@/core/api/http', () => ({ ...jest.requireActual('@/core/api/http'), send: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/core/services/outsideClient', () => ({
  outsideClient: () => ({ report: jest.fn(), setUser: jest.fn() }),
}));

const order: Order = {
  orderId: 7,
  status: 'PENDING',
  customer: { name: 'Asha Rao' },
  totalBill: 100,
  payment: { mode: 'CASH', totalEarning: 100 },
  retailer_products: [{ retailerProductId: 1, name: 'Toor Dal', quantity: 2, sellingPrice: 50 }],
  deliveryDetails: { deliveryAddress: { googleAddress: 'Kothrud, Pune' } },
};

/** Opens the page. Each path has its answer; everything else is refused. */
function open(params: object, answers: Record<string, Order>) {
  jest.mocked(send).mockReset();
  jest.mocked(send).mockImplementation(async (_, url) => {
    const data = Object.entries(answers).find(([path]) => url.endsWith(path))?.[1];
    const refused = { ok: false, failure: { kind: 'refused', status: 404, body: null } };
    return (data ? { ok: true, status: 200, data: { data } } : refused) as Answer<never>;
  });
  return renderInApp(<OrderDetailsScreen />, { params });
}

test('an order is read, and accepted after the warning', async () => {
  open(
    { orderId: 7 },
    { '/order/7/retailer/details': order, '/accept': { ...order, status: 'READY TO SHIP' } },
  );
  await userEvent.press(await screen.findByRole('button', { name: /Confirm Order/ }));
  expect(screen.getByText('Toor Dal')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'CONFIRM ORDER' }));
  expect(await screen.findByRole('button', { name: 'Mark as Dispatched' })).toBeOnTheScreen();
});

test.each([{}, { orderId: 0 }, { orderId: 'soon' }])('%j is no order: the list opens', async (params) => {
  const { navigated } = open(params, {});
  expect(navigated).toMatchObject([{ type: 'REPLACE', payload: { name: 'OrderList' } }]);
  expect(send).not.toHaveBeenCalled();
});
