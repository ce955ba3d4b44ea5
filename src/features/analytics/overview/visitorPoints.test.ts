import { visitorPoints } from './visitorPoints';

const day = (date: string, potentialSales: number | null = 100) => ({ date, potentialSales });
const june = Array.from({ length: 15 }, (_, index) => day(new Date(2024, 5, index + 1).toISOString()));

test.each([
  ['the last ten of fifteen', june, '06 07 08 09 10 11 12 13 14 15'],
  ['by date, however they came', [day('2024-06-02'), day('2024-05-31'), day('2024-06-01')], '31 01 02'],
  ['none without a date', [day('soon'), { date: null }, day('2024-06-05')], '05'],
  ['none for a missing list', null, ''],
])('the chart has %s', (_, visitors, days) => {
  expect(
    visitorPoints(visitors)
      .map(({ x }) => x)
      .join(' '),
  ).toBe(days);
});

test('each day keeps its own figure, and a missing one is 0', () => {
  expect(visitorPoints([day('2024-06-02', 250), day('2024-06-01', null)])).toEqual([
    { x: '01', y: 0 },
    { x: '02', y: 250 },
  ]);
});
