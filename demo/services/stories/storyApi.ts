import { Hono } from 'hono';
import type { Stories, Story } from '@/core/api/types/home';
import { type Demo, MAIN, queriedShop } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { inLanguage } from '../../samples/texts';
import { shareCardsIn } from '../promote/cardApi';
import { posterOf } from './posters';
import { storiesOf } from './shopStories';

export const storyApi = new Hono<Demo>();

storyApi.get(`${MAIN}/retailerstory/`, (c) => {
  const language = c.req.query('language') || 'en';
  const card = shareCardsIn(c).find(({ type }) => type === 'CUSTOM');
  const results = storiesOf(queriedShop(c)).map(
    ({ sample: { picture: _, words, ...sample }, own }): Story => {
      const said = inLanguage(words, language);
      return {
        ...sample,
        image: posterOf(sample.id, language),
        description: said,
        text: said,
        isLiked: false,
        ...(sample.story_type === 'SHARE_SWC_CUSTOM_CARD' && {
          heading: said,
          text: card?.text,
          customSwcMeta: card,
        }),
        ...own,
      };
    },
  );
  return c.json({
    count: results.length,
    results,
    meta: { commonIcon: pictureOf('shop', '2b2ba0', '') },
  } satisfies Stories);
});

storyApi.patch(`${MAIN}/retailerstory/:id`, (c) => {
  const story = storiesOf(queriedShop(c)).find(({ own }) => String(own.id) === c.req.param('id'))?.own;
  if (!story) throw new Refusal(404, 'There is no such story');
  const { like } = c.get('body');
  if (typeof like !== 'boolean') throw new Refusal(400, 'like has to be true or false');
  story.isLiked = like;
  return c.json({ id: story.id, isLiked: like });
});
