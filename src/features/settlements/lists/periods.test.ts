import { periodOf } from './periods';

test.each([
  ['TODAY', '03-01', '03-01'],
  ['YESTERDAY', '02-29', '02-29'],
  ['THIS_WEEK', '02-23', '02-29'],
] as const)('early on 1 March, %s is %s to %s', (chip, first, last) => {
  expect(periodOf({ chip }, new Date('2024-03-01T00:10:00'))).toEqual({
    startDate: Date.parse(`2024-${first}T00:00:00.000`),
    endDate: Date.parse(`2024-${last}T23:59:59.999`),
  });
});
