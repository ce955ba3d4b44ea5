import { Hono } from 'hono';
import { html } from 'hono/html';
import { act, controlledShop } from '../../controls/acts';
import type { Demo } from '../../http/context';
import { recordsIn } from '../../worlds/world';
import type { Service } from '../service';
import { posters } from './posters';
import { addStory, type StoryWish, storiesOf } from './shopStories';
import { storyApi } from './storyApi';

declare module '../service' {
  interface ShopWish {
    /** Replaces the sample stories. A story without an `id` gets the next number from 101 on. */
    stories?: StoryWish[];
  }
}

/** Publishes a story for one shop. */
const controls = new Hono<Demo>().post('/stories', (c) => {
  const { shop: _, ...wish } = c.get('body');
  addStory(controlledShop(c), wish);
  return c.body(null, 204);
});

export const stories: Service = {
  api: [storyApi],
  pages: [posters],
  controls,
  shopPanel: (world, shop) => html`<h3>Stories</h3>
    ${act('Publish a story', world, '/stories', { shop: shop.profile.code, story_type: 'CREATE_OFFER' })}`,
  changeShop(shop, wish) {
    if (!wish.stories) return;
    const wishes = recordsIn<StoryWish>(wish.stories, 'stories');
    storiesOf(shop).length = 0;
    for (const story of wishes) addStory(shop, story);
  },
};
