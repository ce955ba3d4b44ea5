import { app, retailer } from '../../testing';

async function newShop() {
  const shop = await retailer({ sample: 'new' });
  const profilePath = `/homedelivery/v1/store/${shop.code}`;
  return {
    ...shop,
    load: async () => (await shop.ask('GET', profilePath)).body,
    patch: (changes: object) => shop.ask('PATCH', profilePath, changes),
    check: (query: Record<string, string>) => {
      const params = new URLSearchParams({ ...query, storeCode: String(shop.code) });
      return shop.ask('GET', `/homedelivery/v1/kycverification/?${params}`);
    },
  };
}

test('changes are laid over the profile, which is answered whole under the names that are read', async () => {
  const { patch } = await newShop();
  await patch({ kyc: { shopImages: { inside: 'in.png' } }, setupStages: { bankDetail: true } });
  const { body } = await patch({
    name: 'Corner Shop',
    storeTypeId: 50,
    languageSelected: 'mr',
    kyc: { shopImages: { outside: 'out.png' } },
    isDelistedStore: true,
    code: 1,
  });
  expect(body).toMatchObject({
    displayName: 'Corner Shop',
    storeType: { id: 50, displayName: 'PHARMACIES' },
    movSuggested: 300,
    language_selected: 'mr',
    kyc: { shopImages: { inside: 'in.png', outside: 'out.png' } },
    setupStages: { bankDetail: true, productAdd: false },
    isDelistedStore: false,
  });
  expect(body.code).not.toBe(1);
});

test('only shops with complete checks are approved at once, and only approved ones can begin', async () => {
  const shop = await newShop();
  const submit = async (status: string) => (await shop.patch({ kyc: { status } })).body.kyc?.status;
  expect(await submit('APPROVED')).toBe('PENDING');
  expect((await shop.patch({ kyc: { status: 'COMPLETED' } })).status).toBe(400);

  await shop.check({ action: 'GSTIN', isBusinessKyc: 'true', gstin: '27ABCDE1234F1Z5' });
  await shop.check({ action: 'VERIFYPANCARD', panNumber: 'ABCDE1234F' });
  await shop.check({ action: 'VERIFYPANCARD', shopOwnerName: 'Asha' });
  expect(await submit('APPROVED')).toBe('APPROVED');
  expect(await submit('COMPLETED')).toBe('COMPLETED');
});

test.each([
  ['27ABCDE1234F1Z5', 200, { isCompletelyVerified: true, errorMapping: [] }],
  [
    '27ABCDE1234F1Z9',
    200,
    { isCompletelyVerified: false, errorMapping: [{ id: 'shopName' }, { id: 'pinCode' }] },
  ],
  ['27ABCDE1234F1Z0', 400, [{ client_message: 'We could not find this document' }]],
])('the business document %s is answered with %i', async (gstin, status, body) => {
  const { check } = await newShop();
  expect(await check({ action: 'GSTIN', isBusinessKyc: 'true', gstin })).toMatchObject({ status, body });
});

test('a check of the business holds for the document that was checked, not for the next one', async () => {
  const { patch, check } = await newShop();
  const isVerifiedAfter = async (kyc: object) => (await patch({ kyc })).body.kyc.isBusinessAutoKYCVerified;
  await check({ action: 'GSTIN', isBusinessKyc: 'true', gstin: '27ABCDE1234F1Z5' });
  // The app saves the number in a request of its own, which may arrive after the check.
  expect(await isVerifiedAfter({ businessKycId: '27ABCDE1234F1Z5' })).toBe(true);
  expect(await isVerifiedAfter({ businessKycId: '27ABCDE1234F1Z6' })).toBe(false);
});

test('Aadhaar passes only after its page was used', async () => {
  const { check } = await newShop();
  const { requestId, url } = (await check({ action: 'FETCHURL' })).body;
  expect((await check({ action: 'VERIFYAADHAAR', requestId })).status).toBe(400);
  const page = await fetchPage(new URL(url).pathname, 'outcome=verified');
  expect(page.status).toBe(303);
  expect((await check({ action: 'VERIFYAADHAAR', requestId })).body.photo).toMatch(/^http/);
});

function fetchPage(path: string, form: string) {
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  return app.request(path, { method: 'POST', body: form, headers });
}

test('relisting opens a delisted shop again', async () => {
  const shop = await retailer({ sample: 'delisted' });
  await shop.ask('GET', `/store/store-relisting/${shop.code}`);
  const { body } = await shop.ask('GET', `/homedelivery/v1/store/${shop.code}`);
  expect(body).toMatchObject({ isDelistedStore: false, isDelivering: true });
});

test('an uploaded picture can be looked at, and nothing but a picture is taken', async () => {
  const { session } = await retailer();
  const upload = (type: string, data: string) => {
    const form = new FormData();
    form.append('img', JSON.stringify({ data, fileName: 'shop.png', type }));
    const headers = { Authorization: `Token ${session.token}` };
    return app.request('/auxiliaryservice/v1/imageupload/', { method: 'POST', body: form, headers });
  };
  const { url } = (await (await upload('image/png', 'aGVsbG8=')).json()) as { url: string };
  const picture = await app.request(new URL(url).pathname);
  expect([picture.headers.get('content-type'), await picture.text()]).toEqual(['image/png', 'hello']);
  expect((await upload('text/html', 'aGVsbG8=')).status).toBe(400);
  expect((await upload('image/png', '')).status).toBe(400);
});
