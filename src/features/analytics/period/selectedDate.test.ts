import {
  analyticsDateOptions,
  asOfToday,
  canStep,
  datesOf,
  monthOf,
  type SelectedDate,
} from './selectedDate';

const today = new Date('2024-06-05T12:00');
const optionsOn = (day: Date) => analyticsDateOptions(monthOf(day, day), day);
const instants = ({ startDate, endDate }: SelectedDate) => [startDate, endDate];
const days = (first: string, last: string) => [new Date(`${first}T00:00`), new Date(`${last}T23:59:59.999`)];

test('just after midnight, the four choices read and reach as the phone counts its days', () => {
  expect(
    optionsOn(new Date('2024-06-05T00:10')).map((option) => [
      option.dateType,
      option.date,
      datesOf(option),
      instants(option),
    ]),
  ).toEqual([
    ['Today', '05 June 2024', '05 June', days('2024-06-05', '2024-06-05')],
    ['Yesterday', '04 June 2024', '04 June', days('2024-06-04', '2024-06-04')],
    ['Last 7 days', '29 May - 04 June 2024', '29 May - 04 Jun', days('2024-05-29', '2024-06-04')],
    ['Select Month/Year', 'June 2024', 'June 2024', days('2024-06-01', '2024-06-05')],
  ]);
});

test.each([
  ['2023-03-01', '22 Feb - 28 Feb'],
  ['2024-03-01', '23 Feb - 29 Feb'],
  ['2024-01-03', '27 Dec - 02 Jan'],
])('on %s the last seven days are %s', (day, dates) => {
  expect(optionsOn(new Date(`${day}T12:00`)).map(datesOf)[2]).toBe(dates);
});

test.each([
  ['2023-06-05', 0, '2023-06-01', '2023-06-30'],
  ['2024-01-31', -1, '2023-12-01', '2023-12-31'],
  ['2024-01-31', 1, '2024-02-01', '2024-02-29'],
  ['2024-05-01', 1, '2024-06-01', '2024-06-05'],
])('from %s, a step of %i leads to the month from %s to %s', (date, step, first, last) => {
  expect(instants(monthOf(new Date(`${date}T00:00`), today, step))).toEqual(days(first, last));
});

test.each([
  ['2020-04-15', false, true],
  ['2020-05-15', true, true],
  ['2023-06-15', true, true],
  ['2024-06-01', true, false],
])('the month of %s can step back: %s, and forth: %s', (date, back, forth) => {
  const month = monthOf(new Date(`${date}T00:00`), today);
  expect([canStep(month, -1, today), canStep(month, 1, today)]).toEqual([back, forth]);
});

test('a choice moves on with the day, but a month that is over stays', () => {
  const may = monthOf(today, today, -1);
  const chosen = optionsOn(today);
  for (const option of chosen) expect(asOfToday(option, new Date('2024-06-05T23:59'))).toBe(option);

  const tomorrow = new Date('2024-06-06T00:01');
  const moved = chosen.map((option) => asOfToday(option, tomorrow));
  expect(moved.map(instants)).toEqual(optionsOn(tomorrow).map(instants));
  expect(asOfToday(may, tomorrow)).toBe(may);
});
