/*
 * Walks through the picker from the chosen year to the one before and checks that months and years
 * beyond the limits can't be reached.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '../testing';
import { MonthPicker } from './MonthPicker';

const month = (name: string) => screen.getByRole('radio', { name });

test('only the months within the limits can be picked, the limits themselves too', () => {
  const onPick = jest.fn();
  const onClose = jest.fn();
  // Both limits lie within a month. 1 April is before 20 April and still has to be accepted,
  // because only months are compared.
  const limits = { earliest: new Date(2023, 3, 20), latest: new Date(2024, 1, 10) };
  renderInApp(
    <MonthPicker show value={new Date(2024, 0, 31)} {...limits} onPick={onPick} onClose={onClose} />,
  );
  expect(month('January 2024')).toBeChecked();
  expect(month('February 2024')).toBeEnabled();
  fireEvent.press(month('March 2024'));
  expect(screen.getByRole('button', { name: '2025' })).toBeDisabled();

  fireEvent.press(screen.getByRole('button', { name: '2023' }));
  expect(month('January 2023')).not.toBeChecked();
  expect(screen.getByRole('button', { name: '2022' })).toBeDisabled();
  fireEvent.press(month('March 2023'));
  fireEvent.press(month('April 2023'));
  // The presses on March 2024 and March 2023 have left no call.
  expect(onPick.mock.calls).toEqual([[new Date(2023, 3, 1)]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});
