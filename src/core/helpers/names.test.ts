import { getInitials, getSEOFriendlyURL } from './names';

test.each([
  ['ram kumar shah', 'RS'],
  ['Asha', 'A'],
  ['गणेश किराणा', ''],
  ['', ''],
  [null, ''],
])('the initials of %s are %s', (name, initials) => {
  expect(getInitials(name)).toBe(initials);
});

test.each([
  ['  Ganesh Kirana & Sons ', 'ganesh-kirana-sons'],
  ['Shop!', 'shop-'],
  ['गणेश', '-'],
])('%s in a link is %s', (name, slug) => {
  expect(getSEOFriendlyURL(name)).toBe(slug);
});
