import { type Context, Hono } from 'hono';
import type { CardTextField, OfferCard } from '@/core/api/types/offers';
import { type Demo, MAIN, queriedShop } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { daysAgo } from '../../samples/days';
import { inLanguage } from '../../samples/texts';
import { shareCards, type Words } from './shareCards';

export const cardApi = new Hono<Demo>();

export function shareCardsIn(c: Context<Demo>) {
  // The request for a single card names no language.
  const language = c.req.query('language') || queriedShop(c).profile.language_selected || 'en';
  return shareCards.map(({ picture, text, daysLeft, words, ...card }, index): OfferCard => {
    const said = inLanguage(text, language);
    const wordsIn = ({ text: own, textLimit = 0, schema }: Words): CardTextField => ({
      text: inLanguage(own, language),
      isOption: !textLimit,
      textLimit,
      schema,
    });
    return {
      ...card,
      text: said,
      // The app draws a custom card's texts over its picture, so that picture has none.
      banner_image_url: pictureOf(picture.motif, picture.colour, words ? '' : said),
      created_at: daysAgo(index),
      expiryDate: daysAgo(-daysLeft),
      isNew: index === 0,
      ...(words && {
        headerOne: wordsIn(words.headerOne),
        headerTwo: wordsIn(words.headerTwo),
        footer: wordsIn(words.footer),
      }),
    };
  });
}

export function cardIn<T extends { uid: string }>(rows: T[], uid: string): T {
  const row = rows.find((each) => each.uid === uid);
  if (!row) throw new Refusal(404, 'There is no such card');
  return row;
}

cardApi.get(`${MAIN}/offercards/`, (c) => {
  queriedShop(c);
  const isShown = ({ expiryDate }: OfferCard) =>
    c.req.query('includeExpired') === 'true' || Date.parse(expiryDate ?? '') > Date.now();
  return c.json({ results: shareCardsIn(c).filter(isShown) } satisfies { results: OfferCard[] });
});
cardApi.post(`${MAIN}/offercards/`, (c) => c.json({ status: true }));
cardApi.get(`${MAIN}/offercards/:uid`, (c) => c.json(cardIn(shareCardsIn(c), c.req.param('uid'))));
