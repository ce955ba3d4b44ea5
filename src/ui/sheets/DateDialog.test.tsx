/*
 * Plays a retailer who answers Android's dialogs: each call of the mocked `open` takes the next
 * answer from a row, and the test checks what `DateDialog` reports in the end.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, render } from '@testing-library/react-native';
import { DateDialog } from './DateDialog';

jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }));

const march = (day: number, hours = 0, minutes = 0, seconds = 0) =>
  new Date(2024, 2, day, hours, minutes, seconds);
/**
 * The 20 seconds matter: 14:30 sharp is already before `earliest` and is asked again, while 14:31
 * is accepted.
 */
const now = march(5, 14, 30, 20);

/** The third column is what the retailer picks in each of Android's dialogs. Null cancels a dialog. */
test.each<[string, 'time' | 'datetime', (Date | null)[], Date | null]>([
  ['a time stays on its day', 'time', [march(9, 8, 15)], march(5, 8, 15)],
  ['a day and a time are joined', 'datetime', [march(7), march(5, 9, 5)], march(7, 9, 5)],
  [
    'a time gone by is asked again',
    'datetime',
    [march(5), march(5, 14, 30), march(5, 14, 31)],
    march(5, 14, 31),
  ],
  ['so is one too late', 'datetime', [march(20), march(20, 18), march(20, 11)], march(20, 11)],
  ['leaving the calendar cancels', 'datetime', [null], null],
  ['leaving the clock cancels', 'datetime', [march(7), null], null],
])('%s', async (_, mode, answers, picked) => {
  // A copy, because `shift` would otherwise empty the row of the table.
  const left = [...answers];
  jest.mocked(DateTimePickerAndroid.open).mockImplementation(({ onValueChange, onDismiss }) => {
    const date = left.shift();
    if (date) onValueChange?.({ nativeEvent: { timestamp: date.getTime(), utcOffset: 330 } }, date);
    else onDismiss?.();
  });
  const onPick = jest.fn();
  const onCancel = jest.fn();
  const question = { mode, value: now, earliest: now, latest: march(20, 12) };
  render(<DateDialog heading="Opens at" {...question} onPick={onPick} onCancel={onCancel} />);
  // The answer passes through a promise, so it has to settle before the callbacks are checked.
  await act(async () => undefined);
  // An answer left over would mean that too few dialogs were opened. One dialog too many finds no
  // answer and counts as cancelled.
  expect(left).toEqual([]);
  expect(onPick.mock.calls).toEqual(picked ? [[picked]] : []);
  expect(onCancel).toHaveBeenCalledTimes(picked ? 0 : 1);
});
