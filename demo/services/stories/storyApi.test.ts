import { type Story, storyTypes } from '@/core/api/types/home';
import { app, retailer } from '../../testing';
import type { WorldWish } from '../service';

async function shop(wish?: WorldWish) {
  const { ask, code, control } = await retailer(wish);
  const address = (id = '') => `/homedelivery/v1/retailerstory/${id}?storeCode=${code}&language=hi`;
  return {
    control,
    list: async (): Promise<Story[]> => (await ask('GET', address())).body.results,
    like: async (id: string) => (await ask('PATCH', address(id), { like: true })).status,
  };
}

test('a shop has a story of each type, each with a picture', async () => {
  const stories = await (await shop()).list();
  expect(stories.map(({ story_type }) => story_type).sort()).toEqual([...storyTypes].sort());
  for (const { image } of stories) {
    const picture = await app.request(String(image), { headers: { accept: 'image/svg+xml' } });
    expect(picture.status).toBe(200);
  }
});

test('a world names its own stories and gets more later, and a like stays', async () => {
  const { control, list, like } = await shop({ stories: [{ story_type: 'VIDEO', title: 'Mine' }] });
  expect([await like('101'), await like('7')]).toEqual([200, 404]);
  await control('POST', '/stories', { story_type: 'KNOW_MORE' });
  expect(await list()).toMatchObject([
    { id: 101, title: 'Mine', isLiked: true },
    { id: 102, story_type: 'KNOW_MORE', isLiked: false },
  ]);
});
