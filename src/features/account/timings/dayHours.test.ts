import {
  changedDay,
  checkHours,
  type DayHours,
  HOURS_MESSAGES,
  holdsHours,
  slotErrorsLeft,
  slotsOf,
  timeOn,
} from './dayHours';

const { backwards, overlap, noSlot, noOpenDay } = HOURS_MESSAGES;
const today = new Date('2024-06-05T12:00');
const monday = { id: 1, displayText: 'Monday' };
const week = (isTuesdayClosed: boolean) => [
  monday,
  { id: 2, displayText: 'Tuesday', isClosed: isTuesdayClosed },
];

/** Builds slots from texts such as "9-13". */
const open = (...periods: string[]): DayHours => ({
  isForAllDays: false,
  isClosed: false,
  slots: periods.map((period, index) => {
    const [from = 0, to = 0] = period.split('-').map(Number);
    return { id: String(index), startTime: timeOn(today, from), endTime: timeOn(today, to) };
  }),
});

test.each([
  [['9-13', '13-21'], null],
  [['10-14', '13-18', '19-20'], { slots: { 0: overlap, 1: overlap } }],
  [['9-13', '9-13'], { slots: { 0: overlap, 1: overlap } }],
  [['9-9', '8-23', '22-2'], { slots: { 0: backwards, 2: backwards } }],
  [[], { serverErrorText: noSlot }],
])('the periods %j', (periods, errors) => {
  expect(checkHours(open(...periods), monday, week(false))).toEqual(errors);
});

test('the message of an overlapping period goes with the other one, and no new message comes', () => {
  const { slots: shown } = checkHours(open('9-13', '12-15', '16-20', '19-22'), monday, week(false)) ?? {};
  const hours = open('9-13', '14-15', '16-20', '19-22', '21-23');
  expect(slotErrorsLeft(shown, hours, monday, week(false))).toEqual({ 2: overlap, 3: overlap });
});

test('a stored time and one picked today are compared by their time of day', () => {
  const stored = slotsOf({
    ...monday,
    slots: [{ startTime: '2024-01-01T02:30:00.000Z', endTime: '2024-01-01T07:30:00.000Z' }],
  });
  const hours = open('12-18');
  const found = checkHours({ ...hours, slots: [...stored, ...hours.slots] }, monday, week(false));
  expect(Object.values(found?.slots ?? {})).toEqual([overlap, overlap]);
});

test('a day is closed unchecked and by itself, as long as another one is open', () => {
  const closed = { ...open('22-2'), isClosed: true, isForAllDays: true };
  expect(checkHours(closed, monday, week(false))).toBeNull();
  expect(checkHours(closed, monday, week(true))).toEqual({ serverErrorText: noOpenDay });
  expect(changedDay(closed, monday).id).toBe(1);
});

test.each<[string, DayHours, boolean]>([
  ['the same periods in another order', open('14-21', '9-13'), true],
  ['another closing time', open('9-13', '14-22'), false],
  ['one period less', open('9-13'), false],
  ['the same for a week that has a closed day', { ...open('9-13', '14-21'), isForAllDays: true }, false],
  ['closed', { ...open('9-13', '14-21'), isClosed: true }, false],
])('after a lost answer, the stored week tells whether these hours arrived: %s', (_, hours, hasArrived) => {
  const stored = week(true).map((day) => ({ ...day, slots: open('9-13', '14-21').slots }));
  expect(holdsHours(stored, hours, monday)).toBe(hasArrived);
});
