import type { Profile } from '@/core/api/types/account';
import { type Story, type StoryType, storyTypes } from '@/core/api/types/home';
import { extractVideoId, youtube } from '@/core/helpers/videos';
import { bogo, freeGift, offerBanner, productCategory } from '@/ui/share/shareTemplates';

export const STORIES_HEADING = 'Kirovo Stories';
export const COMBO_OFFER = 'EXCLUSIVE COMBO OFFER';
const VALUE_OFFER = 'EXCLUSIVE VALUE OFFER';

/** Undefined for a type that is newer than this version of the app. */
export const typeOf = (story: Story): StoryType | undefined =>
  storyTypes.find((type) => type === story.story_type);

export const isVideoStory = ({ story_type }: Story) => story_type === 'VIDEO' || story_type === 'SHARE_FEEDS';

export const videoIdOf = (story: Story) => (isVideoStory(story) ? extractVideoId(story.video_url) : null);

/** The address of the video's still or else of the story's own picture. */
export function pictureOf(story: Story): string | null {
  const videoId = videoIdOf(story);
  return videoId ? youtube.videoThumbnail(videoId) : story.image || null;
}

/** The text of the panel over the picture's foot. Empty for a story without a panel. */
export function panelTextOf(story: Story): string {
  switch (typeOf(story)) {
    case 'SHARE_SWC_CUSTOM_CARD':
      return story.heading ?? '';
    case 'SHARE_SWC':
    case 'SHARE_CATEGORY':
    case 'SHARE_FEEDS':
    case 'SHARE_SFO_OFFER':
      return story.description ?? '';
    default:
      return '';
  }
}

/** The message that is shared with the story's picture. Null for an offer of unknown kind. */
export function pictureMessageOf(story: Story, shop: Partial<Profile>): string | null {
  const { story_type, heading, description, text } = story;
  if (story_type === 'SHARE_SWC') return offerBanner(text, shop, 'key-store-is-on=true').message;
  if (story_type === 'SHARE_CATEGORY') {
    return productCategory({ displayName: description, categoryId: heading }, shop).message;
  }
  const offer = { name: text, store: { displayName: shop.displayName } };
  if (heading === VALUE_OFFER) return freeGift(offer, shop).message;
  return heading === COMBO_OFFER ? bogo(offer, shop).message : null;
}
