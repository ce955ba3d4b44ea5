/*
 * Checks which queries the coin history sends as the user changes the month and the year. The
 * transactions are mocked, and both tests compare the full sequence of queries, so an extra or a
 * missing load fails them.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { walletTransactions } from '@/core/api/walletApi';
import { renderInApp } from '@/ui/testing';
import { monthData } from './historyChoices';
import { PointHistoryScreen } from './PointHistoryScreen';

jest.mock('@/core/api/walletApi');

test('it opens with the whole history, and asks for a month of the chosen year', async () => {
  const data = [{ id: 1, name: 'Carry bags', type: 'Debit', amount: 200 }];
  const load = jest.mocked(walletTransactions).mockResolvedValue({ ok: true, status: 200, data: { data } });
  renderInApp(<PointHistoryScreen />);
  // The row puts a non-breaking space after the sign, which `\s` matches and a typed space would
  // not.
  expect(await screen.findByText(/-\s200/)).toBeTruthy();
  // `getMonth` counts from 0, while the queries count from 1.
  const [year, month] = [new Date().getFullYear(), new Date().getMonth() + 1];
  await userEvent.press(screen.getByRole('button', { name: 'MONTH' }));
  await userEvent.press(screen.getByRole('radio', { name: 'MAR' }));
  await userEvent.press(screen.getByRole('button', { name: 'SEE ALL' }));
  await userEvent.press(screen.getByRole('button', { name: String(year) }));
  await userEvent.press(screen.getByRole('radio', { name: '2023' }));
  // In order: the opening, March of this year, everything again, and 2023. The last has the
  // current month because See all had removed March.
  expect(load.mock.calls.map(([query]) => query)).toEqual([
    {},
    { month: 3, year },
    {},
    { month, year: 2023 },
  ]);
});

test('the year or the month that is chosen already can be pressed, and loads', async () => {
  // Removes the calls and the answer left by the test before, which would otherwise be counted
  // here.
  const load = jest.mocked(walletTransactions).mockReset();
  load.mockResolvedValue({ ok: true, status: 200, data: { data: [] } });
  renderInApp(<PointHistoryScreen />);
  const [year, month] = [new Date().getFullYear(), new Date().getMonth() + 1];
  // The year must come first. Choosing it also sets the current month, and only then does the
  // month's chip carry that name.
  for (const chip of [String(year), String(monthData[month - 1]?.displayName)]) {
    await userEvent.press(screen.getByRole('button', { name: chip }));
    await userEvent.press(screen.getByRole('radio', { checked: true }));
  }
  // The second and third queries are equal, which shows that choosing the same option again still
  // loads.
  expect(load.mock.calls.map(([query]) => query)).toEqual([{}, { month, year }, { month, year }]);
});
