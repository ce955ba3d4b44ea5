/*
 * Renders the details screen with one transfer in the route's parameters and checks the texts
 * shown for it, then the dialog behind its download button.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { ReconciledDetailsScreen } from './ReconciledDetailsScreen';

/**
 * Two settlements but one order: the screen pairs them by position, so the second payment gets no
 * order. The transfer has no receipt link, which the download test relies on.
 */
const reconciledDetails = {
  reconciledId: 12,
  orders: [{ createdOn: '2024-03-10T10:00:00', customer: { displayName: 'Asha Kulkarni' } }],
  settlements: [
    { orderId: 1, amountPayable: 120.5, commission: 2, amountPaid: 118.5, status: 'RECONCILED' },
    { orderId: 2, amountPayable: 0, commission: 0, amountPaid: 0, status: '' },
  ],
};

test('rows leave out amounts of 0 but the total, and one without its order says "User"', async () => {
  renderInApp(<ReconciledDetailsScreen />, { params: { reconciledDetails } });
  expect(await screen.findByText('User')).toBeOnTheScreen();
  // The second payment adds no digital payment or fee row, and its total gives the single "₹0".
  for (const once of [
    'Digital Payment',
    '-₹2',
    '₹0',
    'Payment Successful',
    'Payment Processing',
    '10/03/24',
  ]) {
    expect(screen.getAllByText(once)).toHaveLength(1);
  }
});

test('a transfer without a receipt says so', async () => {
  renderInApp(<ReconciledDetailsScreen />, { params: { reconciledDetails } });
  await userEvent.press(await screen.findByRole('button', { name: 'Download' }));
  expect(screen.getByText('Error!')).toBeOnTheScreen();
});
