import { type ClosingDuration, offlineUpdate } from './closingOptions';

const at = (time: string) => new Date(time);
const updateFor = (openingTiming: ClosingDuration, now: string, held = '2027-01-10T09:00') =>
  offlineUpdate({ openingTiming, openingTimingValue: at(held), closingReason: 'Staff issue' }, at(now));

test.each<[ClosingDuration, string, string]>([
  ['TWO_HOURS', '2027-01-05T23:15', '2027-01-06T01:15'],
  ['ONE_DAY', '2027-01-31T10:00', '2027-02-01T10:00'],
  ['TWO_DAYS', '2027-01-05T10:00:00.600', '2027-01-07T10:00:01'],
  ['ONE_WEEK', '2027-12-28T10:00', '2028-01-04T10:00'],
  ['ONE_MONTH', '2027-01-31T10:00', '2027-03-03T10:00'],
  ['ONE_MONTH', '2028-01-31T10:00', '2028-03-02T10:00'],
  ['CUSTOM_DATE', '2027-01-05T10:00', '2027-01-10T09:00'],
  ['PERMANENTLY', '2027-01-10T09:02', '2027-01-10T09:00'],
])('%s, confirmed at %s, ends at %s', (duration, now, end) => {
  expect(updateFor(duration, now)).toEqual({
    turnOffReason: 'Staff issue',
    isDelivering: false,
    isPermanentlyClose: duration === 'PERMANENTLY',
    shopTurnOnDate: at(end).getTime() / 1000,
  });
});

test('a picked time that has passed makes no update', () => {
  expect(updateFor('CUSTOM_DATE', '2027-01-10T09:00:01')).toBeNull();
});
