import { type Context, Hono } from 'hono';
import { type Demo, queriedShop } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { kept } from '../../worlds/kept';
import type { World } from '../../worlds/world';

/** Short posts from which shopkeepers learn. */
export const helpApi = new Hono<Demo>();

const SECTIONS: [key: string, heading: string, posts: string[]][] = [
  ['TOP_VIDEOS', 'Top videos', ['Accept your first order', 'Add products in one minute', 'Make an offer']],
  ['NEWS_ON_KIRANA', 'News for kirana shops', ['Festival season: what sells', 'New rules for price tags']],
  ['NEW_FEATURES', 'New in the app', ['Share your shop link', 'Earn coins for every order']],
];

const tags = [
  { key: 'orders', label: 'Orders' },
  { key: 'products', label: 'Products' },
];

const marksOf = kept((_: World) => ({ likedPosts: new Set<number>(), viewedPosts: new Set<number>() }));

function sectionsFor(c: Context<Demo>) {
  const { likedPosts, viewedPosts } = marksOf(c.get('world'));
  return SECTIONS.map(([sectionKey, heading, posts], section) => ({
    sectionKey,
    sectionName: heading,
    heading,
    feeds: posts.map((post, index) => {
      const id = section * 100 + index + 1;
      const isVideo = sectionKey === 'TOP_VIDEOS';
      const video = `https://www.youtube.com/watch?v=${encodeURIComponent(post)}`;
      return {
        id,
        contentType: isVideo ? 'VIDEO_POST' : 'IMAGE_POST',
        url: isVideo ? video : pictureOf('card', '2b2ba0', post),
        heading: post,
        subHeading: heading,
        deeplink: '/web/consumer-app',
        feedType: sectionKey,
        isNew: index === 0,
        isLiked: likedPosts.has(id),
        isViewd: viewedPosts.has(id),
      };
    }),
  }));
}

helpApi.get('/crm/retailerknowledgecenter', (c) => {
  queriedShop(c);
  const { sectionKey, searchText = '', offset, limit } = c.req.query();
  const [from, count] = [Number(offset) || 0, Number(limit) || 10];
  const result = sectionsFor(c)
    .filter((section) => !sectionKey || section.sectionKey === sectionKey)
    .map(({ feeds, ...section }) => {
      const found = feeds.filter(({ heading }) => heading.toLowerCase().includes(searchText.toLowerCase()));
      return { ...section, feedsCount: found.length, feeds: found.slice(from, from + count) };
    })
    .filter(({ feedsCount }) => feedsCount > 0);
  return c.json({ data: { meta: { tags }, result } });
});

helpApi.patch('/crm/retailerknowledgecenter', (c) => {
  marksOf(c.get('world')).viewedPosts.add(Number(c.get('body').id));
  return c.json({ data: { isViewed: true } });
});

helpApi.get('/homedelivery/v1/retailerknowledgecenter/:id', (c) => {
  const posts = sectionsFor(c).flatMap(({ feeds }) => feeds);
  const post = posts.find(({ id }) => String(id) === c.req.param('id'));
  if (!post) throw new Refusal(404, 'There is no such post');
  return c.json(post);
});

helpApi.patch('/homedelivery/v1/feedlike/:id', (c) => {
  marksOf(c.get('world')).likedPosts.add(Number(c.req.param('id')));
  return c.json({ isLiked: true });
});
