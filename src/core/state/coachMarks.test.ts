import { coachMarkScreens, normalizeCoachMarks } from './coachMarks';

const fresh = { count: 0, lastCheck: null };

test('a phone without a record starts every screen at its first step', () => {
  const marks = normalizeCoachMarks(null, false);
  expect(Object.keys(marks)).toEqual([...coachMarkScreens]);
  for (const entry of Object.values(marks)) expect(entry).toEqual(fresh);
});

test('a shop that is set up skips the step about its set-up', () => {
  const { Store, ...others } = normalizeCoachMarks(undefined, true);
  expect(Store).toEqual({ count: 1, lastCheck: null });
  expect(Object.values(others).every((entry) => entry.count === 0)).toBe(true);
});

test('what was shown stays, unknown screens go, a damaged entry starts again', () => {
  const seen = { count: 2, lastCheck: '2026-04-01T05:30:00.000Z' };
  const damaged = { lastCheck: null } as never;
  const marks = normalizeCoachMarks({ Store: seen, Gone: seen, Reviews: damaged }, true);
  expect(marks.Store).toBe(seen);
  expect(marks).not.toHaveProperty('Gone');
  expect(marks.Reviews).toEqual(fresh);
  expect(marks.Reviews).not.toBe(marks.NewOrders);
});
