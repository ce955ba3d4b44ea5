import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { BankReminderCard } from './BankReminderCard';

const show = (pendingSettlementAmount: number, close = jest.fn()) =>
  renderInApp(<BankReminderCard closeBankReminder={close} />, {
    main: { orderCountStats: { pendingSettlementAmount } },
  });

test('a reminder of missing bank details can be put away', async () => {
  const close = jest.fn();
  show(0, close);
  expect(screen.getByRole('heading')).toHaveTextContent('Bank Details Missing!');
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(close).toHaveBeenCalledTimes(1);
});

test('money that waits for them stays in sight', () => {
  show(250.5);
  expect(screen.getByRole('heading')).toHaveTextContent('₹250.5 Payment Pending!');
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
