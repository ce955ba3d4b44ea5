import { extractVideoId } from './videos';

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
