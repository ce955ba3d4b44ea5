import { Hono } from 'hono';
import type { Data } from '@/core/api/services';
import type { KnowledgeCenterContent, KnowledgeCenterPost } from '@/core/api/types/knowledge';
import { type Demo, queriedShop, sendingShop } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import type { Shop } from '../../worlds/world';
import { inLanguage, type SamplePost, samplePosts, sampleSections, TAGS, TRY_IT } from './samplePosts';

/** The posts of the knowledge centre. */
export const helpApi = new Hono<Demo>();

const FIRST_POSTS = 4;
const CONTENT_TYPES = { video: 'VIDEO_POST', picture: 'IMAGE_POST', text: 'TEXT_POST' } as const;

const marksOf = kept((_: Shop) => ({ liked: new Set<number>(), viewed: new Set<number>() }));

function postFor(shop: Shop, post: SamplePost, language?: string): KnowledgeCenterPost {
  const { id, kind, videoId } = post;
  const link = post.link && `dravik-partner://${post.link}`;
  const urls = { video: `/web/video/${videoId}?v=${videoId}`, picture: `/web/posts/${id}.png`, text: '' };
  return {
    id,
    contentType: CONTENT_TYPES[kind],
    url: urls[kind],
    heading: inLanguage(post.heading, language),
    subHeading: inLanguage(post.sectionHeading, language),
    deeplink: kind === 'video' ? '' : link,
    deeplinkButtonLable: kind === 'video' && link ? inLanguage(TRY_IT, language) : '',
    deeplinkButtonUrl: kind === 'video' ? link : '',
    feedType: post.sectionKey,
    isNew: post.isNew,
    isLiked: marksOf(shop).liked.has(id),
    isViewd: marksOf(shop).viewed.has(id),
  };
}

export function postOf(id: unknown): SamplePost {
  const post = samplePosts.find((each) => String(each.id) === String(id));
  if (!post) throw new Refusal(404, 'There is no such post');
  return post;
}

helpApi.get('/crm/retailerknowledgecenter', (c) => {
  const shop = queriedShop(c);
  const { sectionKey, languageCode, tags, searchText = '', offset, limit } = c.req.query();
  const from = Number(offset) || 0;
  // A search also matches the English text of a post in another language.
  const matches = (post: SamplePost) =>
    (!tags || post.tag === tags) &&
    [languageCode, 'en'].some((language) =>
      inLanguage(post.heading, language).toLowerCase().includes(searchText.trim().toLowerCase()),
    );

  const result = sampleSections
    .filter((section) => !sectionKey || section.sectionKey === sectionKey)
    .map((section) => {
      const found = samplePosts.filter((post) => post.sectionKey === section.sectionKey && matches(post));
      return {
        sectionKey: section.sectionKey,
        sectionName: inLanguage(section.heading),
        heading: inLanguage(section.heading, languageCode),
        feedsCount: found.length,
        feeds: found
          .slice(from, from + (Number(limit) || FIRST_POSTS))
          .map((post) => postFor(shop, post, languageCode)),
      };
    })
    .filter(({ feedsCount }) => feedsCount > 0);
  const meta = {
    tags: Object.entries(TAGS).map(([key, label]) => ({ key, label: inLanguage(label, languageCode) })),
  };
  return c.json({ data: { meta, result } } satisfies Data<KnowledgeCenterContent>);
});

helpApi.patch('/crm/retailerknowledgecenter', (c) => {
  marksOf(sendingShop(c)).viewed.add(postOf(c.get('body').id).id);
  return c.json({ data: { isViewed: true } });
});

helpApi.get('/homedelivery/v1/retailerknowledgecenter/:id', (c) =>
  c.json(postFor(queriedShop(c), postOf(c.req.param('id')))),
);

helpApi.patch('/homedelivery/v1/feedlike/:id', (c) => {
  marksOf(sendingShop(c)).liked.add(postOf(c.req.param('id')).id);
  return c.json({ isLiked: true });
});
