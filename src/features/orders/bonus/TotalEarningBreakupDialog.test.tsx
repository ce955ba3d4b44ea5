import { screen } from '@testing-library/react-native';
import type { OrderPayment } from '@/core/api/types/orders';
import { renderInApp } from '@/ui/testing';
import { TotalEarningBreakupDialog } from './TotalEarningBreakupDialog';

test.each<[string, OrderPayment | undefined, string[]]>([
  ['without amounts', undefined, ['₹240', '₹0']],
  ['without discount and delivery partner', { couponDiscount: 0, totalEarning: 240 }, ['₹240', '₹240']],
  [
    'with both',
    { couponDiscount: 30, thirdPartyDeliveryAmount: 45, totalEarning: 225 },
    ['₹240', '+₹30', '-₹45', '₹225'],
  ],
])('the earning of an order %s', (_, payment, amounts) => {
  const order = { orderId: 7, status: 'PENDING', totalBill: 240, payment } as const;
  renderInApp(
    <TotalEarningBreakupDialog orderDetails={order} showTotalEarningBreakup togglePopup={jest.fn()} />,
  );
  expect(screen.getAllByText(/₹/).map((amount) => amount.props.children)).toEqual(amounts);
});
