import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { PaymentSuccessView } from './PaymentViews';

test.each([
  [12345, 1],
  [null, 0],
])('of %s paise, the line about the sum shows %i times', (amountReceived, lines) => {
  renderInApp(<PaymentSuccessView amountReceived={amountReceived} reset={() => {}} />);
  expect(screen.getByText('Payment Complete!')).toBeTruthy();
  expect(screen.queryAllByText(/received a payment of Rs\.123\.45/)).toHaveLength(lines);
  expect(screen.queryByText(/NaN|Rs\.0/)).toBeNull();
});
