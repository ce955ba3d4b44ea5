import { isSafePage } from './safePage';

test.each([
  ['https://shop.example/track?id=4', true],
  ['http://shop.example/track', false],
  ['http://10.0.2.2:8080/web/track', true],
  ['http://10.0.2.2.example.com/', false],
  ['http://10.0.2.2@example.com/', false],
  ['file:///data/data/app/databases', false],
  ['javascript:alert(1)', false],
  ['intent://scan/#Intent;end', false],
  ['', false],
])('the app shows %s inside itself: %s', (address, isSafe) => {
  expect(isSafePage(address)).toBe(isSafe);
});
