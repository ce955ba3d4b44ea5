import { MAIN } from '../../http/context';
import { app, retailer } from '../../testing';

async function grocery() {
  const { ask, code } = await retailer({ offers: [] });
  const get = async (path: string) => (await ask('GET', path)).body;
  return {
    ask,
    create: (body: object) =>
      ask('POST', `${MAIN}/specialoffers/?storeId=${code}`, { name: 'Offer', ...body }),
    list: async (kind: string) =>
      (await get(`${MAIN}/retailershopfundedoffers/?storeId=${code}&offerType=SPECIAL_${kind}`)).results,
    recommended: async (kind: string) => (await get(`/offers/recommended/${kind}/${code}`)).data,
  };
}

test('offers come back newest first and switched on, and an edit takes its offer out', async () => {
  const { create, list } = await grocery();
  const discount = (discountAmount: string, more = {}) =>
    create({ offerType: 'VALUE_OFFER', spendAmount: '500', discountAmount, ...more });
  const { body: first } = await discount('10');
  await discount('20');
  await discount('30', { previousOfferId: first.id });
  expect((await discount('500')).status).toBe(400);
  expect(await list('VALUE_OFFER')).toMatchObject([
    { discountAmount: 30, spendAmount: 500, activeStatus: true },
    { discountAmount: 20 },
  ]);
});

test('a recommended combo counts as added once it is made, and its stock switches it', async () => {
  const { ask, create, list, recommended } = await grocery();
  const [{ firstProductData, secondProductData, offerPrice }] = await recommended('combo');
  const { body: combo } = await create({
    offerType: 'BOGO_OFFER',
    sellingPrice: offerPrice,
    libraryProductId1: firstProductData.library_product_id,
    libraryProductId2: secondProductData.library_product_id,
  });
  expect(await recommended('combo')).toMatchObject([
    { isAdded: true },
    { isAdded: false },
    { isAdded: false },
  ]);

  const { id } = combo.retailerProduct;
  const change = { action: 'UPDATE_VARIANT', products: [{ id, inStock: false }] };
  await ask('PATCH', `/search/retailerproductvariant/${id}`, change);
  expect(await list('BOGO_OFFER')).toMatchObject([
    { retailerProduct: { sellingStores: [{ sellingPrice: offerPrice, inStock: false }] } },
  ]);
  expect((await ask('PATCH', '/search/retailerproductvariant/1', change)).status).toBe(404);
});

test('a recommended gift is added by a spend offer of that product only', async () => {
  const { create, recommended } = await grocery();
  const { orderValue: spendAmount, spendOfferProductDetails } = (await recommended('value-spend')).at(-1);
  await create({ offerType: 'VALUE_OFFER', spendAmount, discountAmount: 5 });
  expect((await recommended('value-spend')).at(-1).isAdded).toBe(false);
  await create({ offerType: 'SPEND_OFFER', spendAmount, libraryProductId: spendOfferProductDetails.id });
  expect((await recommended('value-spend')).at(-1).isAdded).toBe(true);
});

test('each sample offer has a poster that tells its price, but for one whose poster failed', async () => {
  const { ask, code } = await retailer();
  const kinds = ['BOGO_OFFER', 'VALUE_OFFER', 'SPEND_OFFER'].map((kind) => `SPECIAL_${kind}`);
  const { body } = await ask(
    'GET',
    `${MAIN}/retailershopfundedoffers/?storeId=${code}&limit=20&offerType=${kinds.join()}`,
  );
  const posters = body.results.flatMap(
    (offer: { offerShareImageUrl: string }) => offer.offerShareImageUrl || [],
  );
  expect(posters).toHaveLength(body.results.length - 1);
  for (const poster of posters) {
    const path = poster.replace(/^https?:\/\/[^/]*/, '');
    const picture = await (await app.request(path, { headers: { accept: 'image/svg+xml' } })).text();
    expect(picture).toMatch(/<title>₹\d+|<title>WORTH ₹\d+/);
    expect(picture).toContain('<title>SHREE GANESH KIRANA</title>');
  }
});
