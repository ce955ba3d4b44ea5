import { type Context, Hono } from 'hono';
import type { CardTextField, OfferCard } from '../../../src/core/state/types';
import { type Demo, queriedShop, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import * as home from '../../samples/home';
import { customers } from '../../samples/orders';
import { pictureOf } from '../../samples/products';
import type { Texts } from '../../samples/remoteSettings';
import { shareCards, type Words } from '../../samples/shareCards';

const MAIN = '/homedelivery/v1';
const DAY_MS = 24 * 60 * 60_000;
const GREEN = '#00B633';
const RED = '#FF4141';

export const homeApi = new Hono<Demo>();

/** The text in the language that the app asks for. */
function inLanguage(c: Context<Demo>, texts: Texts): string {
  const language = c.req.query('language') as keyof Texts;
  return texts[language] ?? texts.en;
}

const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString();

function bannersIn(c: Context<Demo>) {
  return home.homeBanners.map(({ uid, deep_link, colour, text }) => ({
    uid,
    deep_link,
    banner_type: 'B2B_HOME',
    banner_image_url: pictureOf('banner', colour, inLanguage(c, text)),
  }));
}

function shareCardsIn(c: Context<Demo>) {
  return shareCards.map(({ picture, text, daysLeft, words, ...card }, index): OfferCard => {
    const said = inLanguage(c, text);
    const wordsIn = ({ text: own, textLimit = 0, schema }: Words): CardTextField => ({
      text: inLanguage(c, own),
      isOption: !textLimit,
      textLimit,
      schema,
    });
    return {
      ...card,
      text: said,
      // Over the picture of a custom card lie its own words.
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

function found<T extends { uid: string }>(rows: T[], uid: string): T {
  const row = rows.find((each) => each.uid === uid);
  if (!row) throw new Refusal(404, 'There is no such card');
  return row;
}

homeApi.get(`${MAIN}/banners/`, (c) => c.json({ results: queriedShop(c) && bannersIn(c) }));
homeApi.get(`${MAIN}/banners/:uid`, (c) =>
  c.json(found([...bannersIn(c), ...shareCardsIn(c)], c.req.param('uid'))),
);

homeApi.get(`${MAIN}/offercards/`, (c) => {
  queriedShop(c);
  const isShown = ({ expiryDate = '' }: OfferCard) =>
    c.req.query('includeExpired') === 'true' || Date.parse(expiryDate) > Date.now();
  return c.json({ results: shareCardsIn(c).filter(isShown) });
});
homeApi.post(`${MAIN}/offercards/`, (c) => c.json({ status: true }));
homeApi.get(`${MAIN}/offercards/:uid`, (c) => c.json(found(shareCardsIn(c), c.req.param('uid'))));

homeApi.get(`${MAIN}/retailerstory/`, (c) => {
  const { likedStories } = queriedShop(c);
  const results = home.stories.map(({ colour, description, ...story }) => ({
    ...story,
    image: pictureOf('card', colour, inLanguage(c, description)),
    description: inLanguage(c, description),
    isLiked: likedStories.has(story.id),
  }));
  return c.json({
    count: results.length,
    results,
    meta: { commonIcon: pictureOf('shop', '2b2ba0', 'News') },
  });
});

homeApi.patch(`${MAIN}/retailerstory/:id`, (c) => {
  const { likedStories } = queriedShop(c);
  const id = Number(c.req.param('id'));
  if (c.get('body').like) likedStories.add(id);
  else likedStories.delete(id);
  return c.json({ id, isLiked: likedStories.has(id) });
});

function reviewsOf() {
  return home.reviews.map(([customer_name, days, rating, content, sticker], index) => ({
    id: 880 - index,
    customer_name,
    customer_image_url: customers.find(({ name }) => name === customer_name)?.profileImage,
    created_at: daysAgo(days),
    rating,
    content,
    sticker,
  }));
}

homeApi.get('/papi/v1/partners/:code/reviews/', (c) => {
  const hasCustomers = shopFrom(c, c.req.param('code')).orders.length > 0;
  const results = hasCustomers ? reviewsOf() : [];
  return c.json({ count: results.length, results });
});

homeApi.get(`${MAIN}/storereviewsummary/:code`, (c) => {
  const hasCustomers = shopFrom(c, c.req.param('code')).orders.length > 0;
  const stickers = hasCustomers ? reviewsOf().flatMap(({ sticker }) => sticker) : [];
  const countsOf = (kind: string) =>
    [...new Set(stickers.filter((key) => key.startsWith(kind)))].map((key) => ({
      key,
      count: stickers.filter((each) => each === key).length,
    }));
  const total = (counts: { count: number }[]) => counts.reduce((sum, { count }) => sum + count, 0);
  const [positive, negative] = [countsOf('positive_'), countsOf('negative_')];
  return c.json({
    totalSelectedPositiveStickerCount: total(positive),
    selectedPositiveStickerCountDetail: positive,
    totalSelectedNegativeStickerCount: total(negative),
    selectedNegativeStickerCountDetail: negative,
  });
});

homeApi.get(`${MAIN}/storetodaysreviews/`, (c) => {
  const hasCustomers = queriedShop(c).orders.length > 0;
  const results = Object.entries(hasCustomers ? home.todaysStickers : {}).map(([sticker, stickerCount]) => ({
    sticker,
    stickerCount,
    isPositive: sticker.startsWith('positive_'),
  }));
  const total = (isPositive: boolean) =>
    results
      .filter((tally) => tally.isPositive === isPositive)
      .reduce((sum, { stickerCount }) => sum + stickerCount, 0);
  return c.json({
    count: results.length,
    results,
    positiveCount: total(true),
    negativeCount: total(false),
  });
});

homeApi.get('/retailer/:code/store_metrics/profile', (c) => {
  shopFrom(c, c.req.param('code'));
  const data = home.performance.map(({ isGood, ...metric }) => ({
    ...metric,
    color: isGood ? GREEN : RED,
    borderColor: isGood ? GREEN : RED,
    backgroundColor: '#FFFFFF',
    showDetails: true,
  }));
  return c.json({ data });
});

homeApi.get('/retailer/store_metrics/metrics_type/:id', (c) =>
  c.json({ data: home.tipOf(c.req.param('id'), c.req.query('isGreen') === 'true') }),
);

homeApi.get('/retailer/:code/store_premium_data/', (c) => {
  shopFrom(c, c.req.param('code'));
  return c.json({ data: home.ticker });
});

homeApi.get('/store/store-catalogue-nudge/:code', (c) => {
  const { products, catalogueSync } = shopFrom(c, c.req.param('code'));
  const categories = [...new Set(products.map(({ primaryCategory }) => primaryCategory))].map((name) => {
    const inCategory = products.filter(({ primaryCategory }) => primaryCategory === name);
    return { categoryCode: inCategory[0]?.primaryCategoryId, name, count: inCategory.length };
  });
  const data = {
    isSmartCatalogue: true,
    totalPriceUpdatedNumber: products.length,
    priceUpdateDays: 7,
    lastUpdatedDate: daysAgo(40),
    showMessage: products.length > 0,
    showDetailNudge: true,
    categories,
    ...catalogueSync,
  };
  return c.json({ data });
});
