import {
  convertDateToDaysAgo,
  convertTime12HrsFormat,
  dateToTimeString,
  formatDate,
  getDateString,
  getHoursMinutesAndSeconds,
  getMinutesAndSeconds,
  getMonthDateYearFormat,
  longDateMonthYearOptions,
  longMonthYearOptions,
  shortDateMonthOptions,
} from './dateTexts';

const at = (text: string) => new Date(`${text}+05:30`);

test.each([
  ['2024-01-05T00:05:00', '00:05 AM'],
  ['2024-01-05T12:30:00', '12:30 PM'],
  ['2024-01-05T18:45:00', '06:45 PM'],
])('%s on the clock reads %s', (date, text) => {
  expect(convertTime12HrsFormat(at(date))).toBe(text);
  expect(convertTime12HrsFormat(at(date).getTime(), true)).toBe(text.toLowerCase());
});

// Half past one at night, when UTC still has the day before.
const today = at('2024-03-01T01:30:00');

test.each([
  ['2024-03-01T00:10:00', '00:10 AM', '00:10 AM', 'Today'],
  ['2024-02-29T23:50:00', 'Yesterday', 'Yesterday', 'Feb 29,  2024'],
  ['2024-02-28T09:00:00', '28/02/24', 'Feb 28', 'Feb 28,  2024'],
  ['2024-03-02T09:00:00', '02/03/24', 'Mar 2', 'Mar 02,  2024'],
  ['2023-03-01T09:00:00', '01/03/23', 'Mar 1, 2023', 'Mar 01,  2023'],
])('%s reads %s, in short %s, in a list of settlements %s', (date, daysAgo, short, settlement) => {
  expect(convertDateToDaysAgo(at(date).toISOString(), today)).toBe(daysAgo);
  expect(convertDateToDaysAgo(at(date), today, true)).toBe(short);
  expect(getMonthDateYearFormat(at(date).getTime(), today)).toBe(settlement);
});

test('a date that cannot be read shows nothing', () => {
  const texts = [
    convertDateToDaysAgo('', today),
    getMonthDateYearFormat('soon', today),
    convertTime12HrsFormat(''),
  ];
  expect(texts).toEqual(['', '', '']);
});

test('parts of a date', () => {
  const date = at('2024-01-05T09:05:00');
  expect(formatDate(date)).toBe('05/01/24');
  expect(dateToTimeString(date)).toBe('09:05:00');
  expect(getDateString(date, longDateMonthYearOptions)).toBe('05 January 2024');
  expect(getDateString(date, shortDateMonthOptions)).toBe('05 Jan');
  expect(getDateString(date, longMonthYearOptions)).toBe('January 2024');
  expect(getDateString(date)).toBe('');
  expect([75, 6000, 0].map(getMinutesAndSeconds)).toEqual(['01:15', '100:00', '00:00']);
  expect([725, 5400, 0].map(getHoursMinutesAndSeconds)).toEqual(['00:12:05', '01:30:00', '00:00:00']);
});
