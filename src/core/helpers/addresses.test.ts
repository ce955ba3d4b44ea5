import { getAddressString, getRetailerAddressString, type RetailerAddress } from './addresses';

test('an address has the parts that are there, and no separator at its end', () => {
  expect(
    getAddressString({ flatNumber: ' 12 ', buildingName: '', localityName: 'Kothrud', googleAddress: ' ' }),
  ).toBe('12, Kothrud');
  expect(getAddressString(null)).toBe('');
});

test.each<[RetailerAddress | null, string]>([
  [null, ''],
  [{ flatNumber: ' ', landmark: '' }, ''],
  [{ buildingName: '  Asha Niwas ' }, 'Asha Niwas'],
  [{ flatNumber: '12', googleAddress: 'Pune 411001' }, '12, Pune 411001'],
  [{ localityName: 'Kothrud', locality: 'K', address: 'Pune', googleAddress: 'P' }, 'Kothrud, Pune'],
])('%j reads "%s"', (location, text) => {
  expect(getRetailerAddressString(location)).toBe(text);
});
