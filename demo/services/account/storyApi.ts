import { Hono } from 'hono';
import type { RetailerBio, RetailerBioAnswer, StoryStep } from '@/core/api/types/shopStory';
import { retailerProfileMetaData } from '@/core/constants/retailerProfileMetaData';
import { type Demo, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { isRecord, type Shop } from '../../worlds/world';

/** The shop's story: its answers, photos and videos. */
export const storyApi = new Hono<Demo>();

const STEPS = Object.keys(retailerProfileMetaData) as StoryStep[];
const MEDIA_STEPS: StoryStep[] = ['PROFILE_PHOTO', 'SHOP_IMAGES', 'SHOP_VIDEOS'];

export const storyAnswersOf = kept((_: Shop) => new Map<StoryStep, unknown>());

function storyOf(shop: Shop): RetailerBio {
  const answers = storyAnswersOf(shop);
  if (answers.size === 0) return { message: 'store not found with this store id' };
  const entries = [...answers].map(([question, answer]) => [
    question,
    { question, answer, status: 'PENDING' },
  ]);
  const next = STEPS.find((step) => !answers.has(step));
  return { ...Object.fromEntries(entries), currentPage: next ?? 'ALL_DONE', isCreated: !next };
}

function checked(sent: unknown): [StoryStep, unknown] {
  const { question, answer } = isRecord(sent) ? sent : { question: null, answer: null };
  const step = STEPS.find((each) => each === question);
  if (!step) throw new Refusal(400, 'There is no such question');
  const fits = MEDIA_STEPS.includes(step)
    ? Array.isArray(answer) && answer.every((item) => isRecord(item) && typeof item.image === 'string')
    : typeof answer === 'string';
  if (!fits) throw new Refusal(400, `This is no answer to ${step}`);
  return [step, answer];
}

storyApi.get('/retailer/store/bio/:code', (c) =>
  c.json({ data: storyOf(shopFrom(c, c.req.param('code'))) } satisfies RetailerBioAnswer),
);

storyApi.patch('/retailer/store/bio/:code', (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const body = c.get('body');
  const sent = c.req.query('saveWholeStory') === 'true' ? STEPS.map((step) => body[step]) : [body];
  for (const [step, answer] of sent.map(checked)) storyAnswersOf(shop).set(step, answer);
  return c.json({ data: storyOf(shop) } satisfies { data: RetailerBio });
});
