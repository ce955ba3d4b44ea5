import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { BankReminderCard } from './BankReminderCard';

test('a reminder of missing bank details can be put away', async () => {
  const close = jest.fn();
  renderInApp(
    <BankReminderCard orderCountStats={{ pendingSettlementAmount: 0 }} closeBankReminder={close} />,
  );
  expect(screen.getByRole('heading')).toHaveTextContent('Bank Details Missing!');
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(close).toHaveBeenCalledTimes(1);
});

test('money that waits for them stays in sight', () => {
  renderInApp(
    <BankReminderCard orderCountStats={{ pendingSettlementAmount: 250.5 }} closeBankReminder={jest.fn()} />,
  );
  expect(screen.getByRole('heading')).toHaveTextContent('₹250.5 Payment Pending!');
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
