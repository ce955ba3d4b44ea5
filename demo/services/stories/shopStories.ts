import type { Story } from '@/core/api/types/home';
import { kept } from '../../worlds/kept';
import type { Shop } from '../../worlds/world';
import { type SampleStory, sampleStories } from './samples';

/** Fields left out come from the sample of the same `story_type`, or else from the first sample. */
export type StoryWish = Partial<Story>;

export interface ShopStory {
  sample: SampleStory;
  own: Story;
}

const FIRST_OWN_ID = 101;

export const storiesOf = kept((_: Shop): ShopStory[] =>
  sampleStories.map((sample) => ({ sample, own: { id: sample.id } })),
);

export function addStory(shop: Shop, wish: StoryWish) {
  const stories = storiesOf(shop);
  const sample = sampleStories.find(({ story_type }) => story_type === wish.story_type) ?? sampleStories[0];
  const id = Math.max(FIRST_OWN_ID, ...stories.map(({ own }) => Number(own.id) + 1 || 0));
  if (sample) stories.push({ sample, own: { id, ...wish } });
}
