import { hasRow } from './sectionRow';

const text = { id: 1, url: '' };
const picture = { id: 2, url: 'https://shop.example/1.jpg' };

test.each([
  ['one post with a picture', { feeds: [text, picture], feedsCount: 2 }, true],
  ['more posts than a row holds', { feeds: [text], feedsCount: 5 }, true],
  ['only texts', { feeds: [text], feedsCount: 1 }, false],
  ['nothing', { feeds: null }, false],
])('whether a section with %s has a row', (_, section, answer) => {
  expect(hasRow(section)).toBe(answer);
});
