import { retailer } from '../../testing';

test('coins are the wallet’s to give and to take', async () => {
  const { ask, code } = await retailer({ coins: 198 });
  const redeem = (eventCode: string) => ask('POST', `/store/wallet/redeem/${code}`, { eventCode });
  expect((await redeem('carry_bags')).status).toBe(400);
  expect((await redeem('accept_order')).body.data.balance).toBe(203);
  expect((await redeem('carry_bags')).body.data).toMatchObject({
    balance: 3,
    transactions: expect.objectContaining({ 0: expect.objectContaining({ type: 'Debit', amount: 200 }) }),
  });
  expect((await redeem('a_million_coins')).status).toBe(400);
});

test('a reward is refused beyond its limit and while it is withheld, whatever the balance', async () => {
  const { ask, code } = await retailer({ coins: 5000, withheldRewards: ['carry_bags'] });
  const statuses = [];
  for (const eventCode of ['shop_banner', 'shop_banner', 'carry_bags']) {
    statuses.push((await ask('POST', `/store/wallet/redeem/${code}`, { eventCode })).status);
  }
  expect(statuses).toEqual([200, 400, 400]);
  expect((await ask('GET', `/store/wallet/${code}`)).body.data).toMatchObject({
    balance: 4500,
    debitEvents: [false, false, true].map((is_applicable) => ({ is_applicable })),
  });
});

test('the history reaches back over years, and a month has its own moves only', async () => {
  const { ask, code } = await retailer();
  const moves = async (query = '') =>
    (await ask('GET', `/store/wallet/transactions/${code}${query}`)).body.data;
  const all = await moves();
  const oldest = new Date(all.at(-1).createdAt);
  expect(oldest.getFullYear()).toBeLessThan(new Date().getFullYear() - 1);
  const ofMonth = await moves(`?month=${oldest.getMonth() + 1}&year=${oldest.getFullYear()}`);
  expect(ofMonth).toContainEqual(all.at(-1));
  expect(ofMonth.length).toBeLessThan(3);
});
