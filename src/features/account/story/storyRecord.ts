import type { RetailerBio, StoryMediaStep, StoryStep, StoryTextStep } from '@/core/api/types/shopStory';

export const TEXT_STEPS: StoryTextStep[] = ['YEAR_OF_ESTABLISHMENT', 'STORY', 'IMPORTANCE', 'GOALS'];
export const MEDIA_STEPS: StoryMediaStep[] = ['PROFILE_PHOTO', 'SHOP_IMAGES', 'SHOP_VIDEOS'];
export const STEPS: StoryStep[] = [...TEXT_STEPS, ...MEDIA_STEPS];

const SLOTS = { PROFILE_PHOTO: 1, SHOP_IMAGES: 6, SHOP_VIDEOS: 3 };

export type StoryPage = StoryStep | 'PREVIEW_PAGE';

export const isTextStep = (page: StoryPage): page is StoryTextStep =>
  TEXT_STEPS.some((step) => step === page);

export const textIn = (story: RetailerBio, step: StoryTextStep) => String(story[step]?.answer ?? '');

/** The file URLs of all slots of a step, with an empty string for an empty slot. */
export const addressesIn = (story: RetailerBio, step: StoryMediaStep) =>
  Array.from({ length: SLOTS[step] }, (_, index) => story[step]?.answer?.[index]?.image ?? '');

const isAnswered = (story: RetailerBio, step: StoryStep) =>
  isTextStep(step) ? textIn(story, step) !== '' : addressesIn(story, step).some(Boolean);

/** The page to open: the server's `currentPage`, or else the first step without an answer, or the preview. */
export function pageOf(story: RetailerBio): StoryPage {
  if (story.isCreated && story.currentPage === 'ALL_DONE') return 'PREVIEW_PAGE';
  return (
    STEPS.find((step) => step === story.currentPage) ??
    STEPS.find((step) => !isAnswered(story, step)) ??
    'PREVIEW_PAGE'
  );
}
