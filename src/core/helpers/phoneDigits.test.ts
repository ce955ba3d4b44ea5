import { phoneDigits } from './phoneDigits';

test.each([
  ['9876543210', '9876543210'],
  ['+91 98765-43210', '9876543210'],
  ['919876543210', '9876543210'],
  ['0091 98765 43210', '9876543210'],
  ['(0) 98765 43210', '9876543210'],
  ['\u202a+91 98765 43210\u202c', '9876543210'],
  // Ten digits are a complete Indian number, even if they start with 91.
  ['9187654321', '9187654321'],
  ['+91 987', '987'],
  // A number that is too long isn't cut, which would make it another number.
  ['98765432101', '98765432101'],
  ['0', ''],
  ['', ''],
  ['+1 555 0100', null],
  ['7 Star Bakery', null],
])('"%s" has the digits %j', (written, digits) => {
  expect(phoneDigits(written)).toBe(digits);
});
