import { decodeEntities } from './entities';

test.each([
  ['New &amp; popular', 'New & popular'],
  ['Rice & dal, &#8377;50 &lt; &#x20b9;60', 'Rice & dal, ₹50 < ₹60'],
  ['Caf&eacute;&nbsp;&AMP; bar &#8377', 'Café\u00a0& bar ₹'],
])('%s reads %s', (sent, read) => {
  expect(decodeEntities(sent)).toBe(read);
});
