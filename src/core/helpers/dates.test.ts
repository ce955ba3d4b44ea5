import {
  compareTimes,
  firstday,
  getDateDifference,
  getHoursDifference,
  lastday,
  timeStringToDate,
} from './dates';

const at = (text: string) => new Date(`${text}+05:30`);
const now = at('2024-02-10T15:00:20');

test('differences count whole days and hours, backwards too', () => {
  const noon = at('2024-01-05T12:00:00');
  expect(getDateDifference(noon, at('2024-01-07T00:00:00'))).toBe(1);
  expect(getDateDifference(noon, at('2024-01-05T00:00:00'))).toBe(-1);
  expect(getHoursDifference('2024-01-05T06:30:00Z', noon.getTime() + 47.9 * 3_600_000)).toBe(47);
  expect(compareTimes(noon, at('2024-06-30T11:59:30'))).toBe(30);
});

test.each([
  ['the current month ends today', 2024, 1, '2024-02-01', '2024-02-10'],
  ['a leap day', 2020, 1, '2020-02-01', '2020-02-29'],
  ['the year before', 2024, -1, '2023-12-01', '2023-12-31'],
  ['the current month, counted from another year', 2023, 13, '2024-02-01', '2024-02-10'],
])('a month from its first to its last moment: %s', (_, year, month, first, last) => {
  expect(firstday(year, month)).toEqual(at(`${first}T00:00:00.000`));
  expect(lastday(year, month, now)).toEqual(at(`${last}T23:59:59.999`));
});

test('a time of the day', () => {
  expect(timeStringToDate('09:30:15', now)).toEqual(at('2024-02-10T09:30:15'));
  expect(timeStringToDate('21:05', now)).toEqual(at('2024-02-10T21:05:20'));
});
