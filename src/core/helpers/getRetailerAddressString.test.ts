import { getRetailerAddressString, type RetailerAddress } from './getRetailerAddressString';

test.each<[RetailerAddress | null, string]>([
  [null, ''],
  [{ flatNumber: ' ', landmark: '' }, ''],
  [{ buildingName: '  Asha Niwas ' }, 'Asha Niwas'],
  [{ flatNumber: '12', googleAddress: 'Pune 411001' }, '12, Pune 411001'],
  [{ localityName: 'Kothrud', locality: 'K', address: 'Pune', googleAddress: 'P' }, 'Kothrud, Pune'],
])('%j reads "%s"', (location, text) => {
  expect(getRetailerAddressString(location)).toBe(text);
});
