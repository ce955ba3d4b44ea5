import { titleFit } from './titleFit';

test.each([
  ['Tell Customers Your Story', 123, 'REG', 2],
  ['New Custom Product', 87, 'MD', 2],
  ['Search Recommended Product', 100, 'SM', 3],
  ['Recommendations', 123, 'SM', 2],
  ['Recommendations', 87, 'SM', 1],
  ['ग्राहकों को अपनी कहानी बताएं', 123, 'REG', 2],
  ['नवीन कस्टम प्रॉडक्ट', 68, 'MD', 2],
  ['ನನ್ನ ಪ್ರಾಡಕ್ಟ್‌ಗಳು', 68, 'SM', 2],
])('"%s" in %i points stands in size %s, in up to %i lines', (title, room, size, lines) => {
  expect(titleFit(title, room)).toEqual({ size, lines });
});
