import { documentQuery, earlierProofOf } from './ownerCheck';

test('a date of birth is the same day for a server that counts in universal time', () => {
  for (const hour of [0, 23]) {
    const { dob } = documentQuery('DL', 'MH14', new Date(1990, 4, 14, hour, 30));
    expect(new Date(dob as number).toISOString()).toMatch(/^1990-05-14/);
  }
});

test.each([
  [
    { verified: true, kycType: 'PAN_CARD', photo: 'pan.jpg' },
    { method: 'PAN_CARD', photo: 'pan.jpg' },
  ],
  [{ verified: false, kycType: 'PAN_CARD' }, null],
  [{ verified: true, kycType: 'PASSPORT' }, null],
  [undefined, null],
])('of an earlier verification %j the form takes over %j', (autoVerification, proof) => {
  expect(earlierProofOf({ code: 1, autoVerification })).toEqual(proof);
});
