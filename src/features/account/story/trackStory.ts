import type { Profile } from '@/core/api/types/account';
import type { StoryStep, StoryTextStep } from '@/core/api/types/shopStory';
import { retailerProfileMetaData } from '@/core/constants/retailerProfileMetaData';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { trackTap } from '@/core/services/trackTap';

/** The events of the story's buttons. Reports rely on the misspelt `stoerCode`, and on NEXT being sent as BACK. */
export function trackStory(profile: Profile | null) {
  const storeName = profile?.displayName;
  const storeCode = profile?.code;
  const screen = screenNames.RETAILER_STORY;
  const button = buttonNames.RETAILER_STORY_BACK;

  const aboutStep = (step: StoryTextStep, answer: string) => ({
    storeName,
    Question_Step: step,
    question: retailerProfileMetaData[step].question,
    answer,
  });

  function trackSave(name: string, facts: TrackingRecord) {
    logButtonClick({ button: name, storeName, storeCode, ...facts });
    weLogEvent({ BUTTON: name, Page: screen, storeName, storeCode, ...facts });
  }

  return {
    back: (step: StoryTextStep, answer: string) =>
      trackTap({ button, screen, storeCode, ...aboutStep(step, answer) }),
    next(step: StoryTextStep, answer: string) {
      logButtonClick({ button, screen, stoerCode: storeCode, ...aboutStep(step, answer) });
      weLogEvent({ BUTTON: button, Page: screen, storeCode, ...aboutStep(step, answer) });
    },
    upload: (step: StoryStep) =>
      trackSave(buttonNames.RETAILER_STORY_IMAGE_UPLOAD, { Question_Step: step, 'Images Uploaded': 'ALL' }),
    update: () => trackSave(buttonNames.RETAILER_STORY_UPDATE, { 'Questions Saved': 'ALL' }),
    shareYourStory: () =>
      trackTap({
        button: buttonNames.RETAILER_STORY_SHARE_YOUR_STORY,
        screen: screenNames.RETAILER_STORY_PREVIEW_PAGE,
        storeName,
        stoerCode: storeCode,
        previousScreen: screenNames.MY_SHOP,
      }),
  };
}
