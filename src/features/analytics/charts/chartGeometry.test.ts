import { axisTicks, pieSlices } from './chartGeometry';

test.each([
  [[], [0, 1, 2, 3, 4, 5]],
  [
    [0, 0],
    [0, 1, 2, 3, 4, 5],
  ],
  [[7.5], [0, 2, 4, 6, 8]],
  [
    [120, 1000],
    [0, 200, 400, 600, 800, 1000],
  ],
  [[1001], [0, 500, 1000, 1500]],
  [[2_600_000], [0, 1e6, 2e6, 3e6]],
])('the axis for %j is %j', (values, ticks) => {
  expect(axisTicks(values)).toEqual(ticks);
});

test('slices follow one another clockwise from the top', () => {
  expect(pieSlices([1, 3], 10)).toEqual([
    'M0 0L0 -10A10 10 0 0 1 7.07 -7.07A10 10 0 0 1 10 0Z',
    'M0 0L10 0A10 10 0 0 1 -7.07 7.07A10 10 0 0 1 0 -10Z',
  ]);
});

test('the only value that is not 0 fills the whole circle', () => {
  expect(pieSlices([0, 4], 10)).toEqual(['', 'M0 0L0 -10A10 10 0 0 1 0 10A10 10 0 0 1 0 -10Z']);
});
