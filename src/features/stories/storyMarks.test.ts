import { startPosition, withMarks } from './storyMarks';

test.each([
  [[true, false, false], undefined, 1],
  [[true, true, true], undefined, 0],
  [[true, false, false], 3, 2],
  [[true, false, false], 9, 0],
  [[true, false, false], 0, 1],
])('with %j seen and the id %s asked for, the viewer starts at %i', (seen, storyId, position) => {
  const results = seen.map((isSeen, index) => ({ id: index + 1, isSeen }));
  expect(startPosition(results, storyId)).toBe(position);
});

test('a page loaded meanwhile keeps its texts and its new stories, and takes only the marks', () => {
  const arrived = { id: 3, isNew: true, isSeen: false };
  const current = { results: [arrived, { id: 1, title: 'Now', isNew: true, isSeen: false }] };
  const viewed = [{ id: 1, title: 'Before', isSeen: true, isLiked: true }, { id: 2 }];
  expect(withMarks(current, viewed).results).toEqual([
    arrived,
    { id: 1, title: 'Now', isNew: false, isSeen: true, isLiked: true },
  ]);
});
