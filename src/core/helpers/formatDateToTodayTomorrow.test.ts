import { formatDateToTodayTomorrow } from './formatDateToTodayTomorrow';

const today = new Date('2024-01-10T10:00:00+05:30');

test.each([
  ['2024-01-10T02:00:00+05:30', 'Today, 2:00 am'],
  ['2024-01-10T00:00:00+05:30', 'Today, 12:00 am'],
  ['2024-01-09T23:59:00+05:30', 'Yesterday, 11:59 pm'],
  ['2024-01-11T12:30:00+05:30', 'Tomorrow, 12:30 pm'],
  ['2024-01-05T14:05:00+05:30', 'Fri, 5 Jan, 2:05 pm'],
  ['no date', ''],
])('%s reads "%s"', (value, text) => {
  expect(formatDateToTodayTomorrow(value, today)).toBe(text);
});
