import type { Profile } from '@/core/api/types/account';
import type { Story, StoryType } from '@/core/api/types/home';
import { logEvent as logAttributionEvent } from '@/core/services/attributionTracking';
import { logEvent } from '@/core/services/engagementTracking';
import { attributionEvents, engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { getLastStoriesViewedAt, setLastStoriesViewedAt } from '@/core/storage/appStorage';
import { typeOf } from './storyKinds';

const DAY_MS = 86_400_000;

const ACTION_EVENTS: Record<StoryType, string | null> = {
  SHARE_OFFER: engagementEvents.STORY_OFFER_SHARED,
  CREATE_OFFER: engagementEvents.STORY_OFFER_CREATED,
  VIDEO: engagementEvents.STORY_SHARED,
  SHARE_LINK: engagementEvents.STORY_LINK_SHARED,
  KNOW_MORE: engagementEvents.STORY_KNOW_MORE_CLICKED,
  SHARE_SHOP_LINK: engagementEvents.STORY_SHARE_SHOP_LINK,
  SHARE_SWC: engagementEvents.STORY_SHARE_SWC,
  SHARE_SWC_CUSTOM_CARD: null,
  SHARE_CATEGORY: engagementEvents.STORY_SHARE_CATEGORY,
  SHARE_FEEDS: engagementEvents.KV_FEEDS_STORY_SHARED,
  SHARE_SFO_OFFER: engagementEvents.STORY_SHARE_SFO_OFFER,
};

type Shop = Partial<Profile>;

function track(name: string, story: Story, shop: Shop, more: { View_Duration?: number } = {}) {
  const fields = {
    Store_Name: shop.displayName,
    Store_Id: shop.code,
    Story_name: story.story_type === 'SHARE_SFO_OFFER' ? story.text : story.title,
    Story_id: story.id,
    Story_Type: story.story_type,
    ...more,
  };
  logEvent(name, fields);
  weLogEvent({ BUTTON: name, Page: screenNames.STORIES, ...fields });
}

export function trackAction(story: Story, shop: Shop) {
  const type = typeOf(story);
  const name = type && ACTION_EVENTS[type];
  if (name) track(name, story, shop);
}

export function trackLike(story: Story, shop: Shop) {
  const { KV_FEEDS_STORY_LIKED, STORY_LIKED } = engagementEvents;
  track(story.story_type === 'SHARE_FEEDS' ? KV_FEEDS_STORY_LIKED : STORY_LIKED, story, shop);
}

/** Reports that a story starts, or goes on after a pause. `duration` is the time that it has left, in ms. */
export function trackView(story: Story, shop: Shop, duration: number) {
  track(engagementEvents.STORY_VIEWED, story, shop, { View_Duration: duration });
  logAttributionEvent(attributionEvents.STORY_VIEWED, {
    Story_id: story.id,
    Story_Type: story.story_type,
    View_Duration: duration,
  });
}

export async function updateLastViewedAt() {
  const last = await getLastStoriesViewedAt();
  if (!last || Date.now() - last >= DAY_MS) await setLastStoriesViewedAt(Date.now());
}
