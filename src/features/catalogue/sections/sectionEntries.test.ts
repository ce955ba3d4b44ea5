import { sectionAt, sectionEntries } from './sectionEntries';

const sections = ['atta', 'rice', 'dal', 7].map((categoryId) => ({
  categoryId,
  displayName: `${categoryId}`,
}));
const entries = sectionEntries(sections, { atta: 300.8, dal: 200, 7: 100 }, 2);

test('sections stand one under the other, without those that are not laid out yet', () => {
  expect(entries).toMatchObject([
    { key: 0, y: 0, height: 300, onView: false },
    { key: 2, y: 301, height: 200, onView: true },
    { key: 3, y: 502, routeKey: '7', onView: false },
  ]);
});

test.each([
  [-20, 'atta'],
  [300, 'atta'],
  // A phone rounds the position to its physical pixels, which can be slightly less than requested.
  [300.8, 'dal'],
  [9000, '7'],
])('scrolled to %d, %s is in view', (offsetY, routeKey) => {
  expect(sectionAt(entries, offsetY)?.routeKey).toBe(routeKey);
});
