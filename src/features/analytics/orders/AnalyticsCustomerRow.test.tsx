import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { AnalyticsCustomerRow } from './AnalyticsCustomerRow';

jest.mock('@/core/services/engagementTracking');
jest.mock('@/core/services/marketingTracking');

test('a row hands over the phone number, by which only that customer’s orders are found', async () => {
  const customer = {
    customerId: '12',
    name: 'Asha Rao',
    phoneNumber: '9000010001',
    orderCount: 3,
    revenueCount: 1250,
  };
  const { navigated } = renderInApp(<AnalyticsCustomerRow customer={customer} border={false} />);
  await userEvent.press(screen.getByRole('button', { name: '3 Orders (₹1,250) · ₹0 Savings' }));
  expect(navigated).toMatchObject([
    {
      payload: {
        name: 'SalesKhata',
        params: { customer: { id: '12', name: 'Asha Rao', phoneNumber: '9000010001' } },
      },
    },
  ]);
});
