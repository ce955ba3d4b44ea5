import { app, ask, retailer } from '../testing';

test('nobody sees or changes anything of another retailer', async () => {
  const [mine, yours] = await Promise.all([retailer(), retailer()]);
  const details = `/order/${yours.orderIds[0]}/retailer`;
  expect((await yours.ask('GET', `${details}/details`)).status).toBe(200);
  expect((await mine.ask('GET', `${details}/details`)).status).toBe(404);
  expect((await mine.ask('POST', `${details}/accept`)).status).toBe(404);
  expect((await mine.ask('GET', `/order/store/${yours.code}/pending`)).status).toBe(403);
  expect((await mine.ask('PATCH', `/homedelivery/v1/store/${yours.code}`, { name: 'Mine' })).status).toBe(
    403,
  );

  const seen = await mine.control('GET', '/requests');
  expect(seen.body).toHaveLength(4);
  expect(seen.body[1]).toMatchObject({ method: 'POST', path: `${details}/accept`, status: 404 });
});

test('a request without a token belongs to the world of its header', async () => {
  const { id, control } = await retailer({ strings: { ORDERS: { en: 'My orders' } } });
  const texts = await ask('GET', '/homedelivery/v1/strings/', undefined, { 'x-demo-world': id });
  expect(texts.body).toEqual({ ORDERS: { en: 'My orders' } });
  expect((await ask('GET', '/homedelivery/v1/strings/')).body).toEqual({});

  await ask('POST', '/outside/engagement', { events: [{ name: 'Hello' }] }, { 'x-demo-world': id });
  const { body } = await control('GET', '/events?service=engagement');
  expect(body).toEqual([expect.objectContaining({ body: { events: [{ name: 'Hello' }] } })]);
});

test('the samples can be changed in a few lines', async () => {
  const shop = await retailer({
    sample: 'new',
    profile: { displayName: 'Corner Shop', setupStages: { bankDetail: true } },
    orders: [{ retailer_products: [] }],
    orderCounts: { newOrders: 60 },
    coins: 7,
  });
  const { body: profile } = await shop.ask('GET', `/homedelivery/v1/store/${shop.code}`);
  expect(profile).toMatchObject({
    displayName: 'Corner Shop',
    setupStages: { bankDetail: true, productAdd: false },
  });
  expect((await shop.ask('GET', `/order/store/${shop.code}/count`)).body.data.newOrders).toBe(60);
  expect((await shop.ask('GET', `/store/wallet/${shop.code}`)).body.data.balance).toBe(7);
});

test('whoever starts over keeps their place in the list, also with a number of their own', async () => {
  const [{ id }] = [await retailer({ profile: { displayName: 'Corner Shop' } }), await retailer()];
  const idsOf = ({ body }: Awaited<ReturnType<typeof ask>>) =>
    body.map(({ world }: { world: string }) => world);
  const before = idsOf(await ask('GET', '/demo/worlds'));
  const { body } = await ask('POST', `/demo/worlds/${id}/reset`);
  expect(body).toMatchObject({ world: id, shops: [{ displayName: '', orderCount: 0 }] });
  expect(idsOf(await ask('GET', '/demo/worlds'))).toEqual(before);
});

test.each([['new'], ['delisted']] as const)(
  'orders come in at the sample "%s", whatever it has to sell',
  async (sample) => {
    const { control } = await retailer({ sample });
    const { status, body } = await control('POST', '/orders');
    expect(status).toBe(201);
    expect([...body[0].retailer_products, ...body[0].custom_products]).not.toEqual([]);
  },
);

test('bad days come on demand and end by themselves', async () => {
  const shop = await retailer();
  const load = () => shop.ask('GET', `/order/store/${shop.code}/pending`);
  await shop.control('POST', '/faults', [
    { path: '/order/store/*/pending', times: 1, status: 503 },
    { path: '/order/store/*/pending', times: 1, status: 400, body: { errors: [{ message: 'No' }] } },
    { path: '/order/store/*/pending', times: 1, breakOff: true },
    { path: '/order/store/*/pending', times: 1, hangUp: true },
  ]);
  expect(await load()).toMatchObject({ status: 503, body: { errors: [expect.anything()] } });
  expect(await load()).toEqual({ status: 400, body: { errors: [{ message: 'No' }] } });
  await expect(load()).rejects.toThrow('broke off');
  await expect(load()).rejects.toThrow('broke off');
  expect((await load()).status).toBe(200);

  await shop.control('POST', '/faults', { path: '/order/*?*page=2*', status: 500 });
  expect((await load()).status).toBe(200);
  expect((await shop.ask('GET', `/order/store/${shop.code}/pending?limit=1&page=2`)).status).toBe(500);

  await shop.control('POST', '/faults', { path: '/order/*', hang: true });
  const caller = new AbortController();
  const headers = { Authorization: `Token ${shop.session.token}` };
  const waiting = app.request(`/order/store/${shop.code}/pending`, { headers, signal: caller.signal });
  const first = await Promise.race([
    waiting,
    new Promise((resolve) => setTimeout(resolve, 50, 'nothing yet')),
  ]);
  expect(first).toBe('nothing yet');
  caller.abort();
  await waiting;
  await shop.control('DELETE', '/faults');
  expect((await load()).status).toBe(200);
});

test.each([
  ['unreadable JSON', '{"phone_number":', 400],
  ['a body beyond all measure', JSON.stringify({ text: 'x'.repeat(2_000_000) }), 413],
  ['a list in place of a record', '[1]', 400],
  ['JSON nested beyond all measure', '['.repeat(400_000) + ']'.repeat(400_000), 400],
])('%s is refused in the form that the app reads', async (_name, sent, status) => {
  const answer = await ask('POST', '/auth/send-otp', sent);
  expect(answer).toMatchObject({ status, body: { errors: [{ message: expect.any(String) }] } });
});

test('the main service has error bodies of its own', async () => {
  expect(await ask('GET', '/homedelivery/v1/store/1')).toEqual({
    status: 401,
    body: { server_message: expect.any(String) },
  });
  const { code, ask: askAs } = await retailer();
  const check = await askAs('GET', `/homedelivery/v1/kycverification/?action=GSTIN&storeCode=${code}`);
  expect(check).toEqual({ status: 400, body: [{ client_message: expect.any(String) }] });
});
