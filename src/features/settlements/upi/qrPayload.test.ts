import { qrPayload } from './qrPayload';

test.each([
  ['upi://pay?pn=Asha&pa=asha@okbank', { vpa: 'asha@okbank' }],
  ['upi://pay?pa=first@bank&pa=last@bank=x?pa=beyond@bank', { vpa: 'last@bank' }],
  ['upi://pay?pa=asha%40okbank', { vpa: 'asha%40okbank' }],
  ['https://shop.example/?item=4', { vpa: undefined }],
  ['asha@okbank', null],
])('%s holds %j', (scanned, payload) => {
  expect(qrPayload(scanned)).toEqual(payload);
});
