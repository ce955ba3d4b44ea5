import { Hono } from 'hono';
import type { Stories } from '@/core/api/types/home';
import { type Demo, queriedShop } from '../../http/context';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { inLanguage } from '../../samples/texts';
import { kept } from '../../worlds/kept';
import type { Shop } from '../../worlds/world';
import { stories } from './samples';

const MAIN = '/homedelivery/v1';

export const storyApi = new Hono<Demo>();

const likedStoriesOf = kept((_: Shop) => new Set<number>());

storyApi.get(`${MAIN}/retailerstory/`, (c) => {
  const likedStories = likedStoriesOf(queriedShop(c));
  const results = stories.map(({ colour, description, ...story }) => ({
    ...story,
    image: pictureOf('card', colour, inLanguage(description, c.req.query('language'))),
    description: inLanguage(description, c.req.query('language')),
    isLiked: likedStories.has(story.id),
  }));
  return c.json({
    count: results.length,
    results,
    meta: { commonIcon: pictureOf('shop', '2b2ba0', 'News') },
  } satisfies Stories);
});

storyApi.patch(`${MAIN}/retailerstory/:id`, (c) => {
  const likedStories = likedStoriesOf(queriedShop(c));
  const id = Number(c.req.param('id'));
  if (c.get('body').like) likedStories.add(id);
  else likedStories.delete(id);
  return c.json({ id, isLiked: likedStories.has(id) });
});
