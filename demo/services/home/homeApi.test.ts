import { MAIN } from '../../http/context';
import { retailer } from '../../testing';

test('a shop has had each sticker of today among those of all time', async () => {
  const { ask, code } = await retailer();
  const { body: today } = await ask('GET', `${MAIN}/storetodaysreviews/?storeId=${code}`);
  const { body: all } = await ask('GET', `${MAIN}/storereviewsummary/${code}`);
  const counts = [...all.selectedPositiveStickerCountDetail, ...all.selectedNegativeStickerCountDetail];
  expect(today.results.length).toBeGreaterThan(0);
  for (const { sticker, stickerCount } of today.results) {
    expect(counts.find(({ key }) => key === sticker).count).toBeGreaterThanOrEqual(stickerCount);
  }
});

test.each([
  ['with orders has rates', {}, 3],
  ['that never had one has none', { sample: 'new' } as const, 0],
])('a shop %s', async (_, wish, rates) => {
  const { ask, code } = await retailer(wish);
  const { body } = await ask('GET', `/retailer/${code}/store_metrics/profile`);
  expect(body.data).toHaveLength(rates);
});
