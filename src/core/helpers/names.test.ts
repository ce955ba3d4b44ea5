import { getAddressString, getInitials, getSEOFriendlyURL } from './names';
import { extractVideoId } from './videos';

test.each([
  ['ram kumar shah', 'RS'],
  ['Asha', 'A'],
  ['गणेश किराणा', ''],
  ['', ''],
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

test('an address has the parts that are there, and no separator at its end', () => {
  expect(
    getAddressString({ flatNumber: ' 12 ', buildingName: '', localityName: 'Kothrud', googleAddress: ' ' }),
  ).toBe('12, Kothrud');
  expect(getAddressString(null)).toBe('');
});

test.each([
  ['https://videos.example/watch?v=a1B2&t=30', 'a1B2'],
  ['https://videos.example/watch?v=', null],
  ['https://videos.example/watch?v=a-1_B#t=30', 'a-1_B'],
  ['https://videos.example/watch?v=../login', null],
  ['https://videos.example/watch', null],
  [null, null],
])('the video of %s is %s', (link, id) => {
  expect(extractVideoId(link)).toBe(id);
});
