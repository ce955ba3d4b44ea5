import { prefill } from './prefill';

test.each([
  ['+91 98765-43210', '', '9876543210'],
  ['098765 43210', '', '9876543210'],
  ['+91 987', '', '987'],
  ['98765 43210 1', '98765 43210 1', ''],
  ['7 Star Bakery', '7 Star Bakery', ''],
  ['0', '0', ''],
  ['Asha', 'Asha', ''],
])('"%s" begins the name "%s" and the number "%s"', (searchText, name, phoneNumber) => {
  expect(prefill(searchText)).toEqual({ name, phoneNumber });
});
