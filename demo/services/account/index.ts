import type { StoryAnswer, StoryStep } from '@/core/api/types/shopStory';
import type { Service } from '../service';
import { aadhaarPage } from './aadhaarPage';
import { accountApi, accountOf } from './accountApi';
import { mapTiles } from './mapTiles';
import { placeApi } from './placeApi';
import { kycRulesPanel, reviewer, reviewPanel } from './reviewer';
import { storyAnswersOf, storyApi } from './storyApi';
import { uploadApi, uploadedFiles } from './uploadApi';

declare module '../service' {
  interface ShopWish {
    isVerificationCallDue?: boolean;
    /** Answers that are already saved in the shop's story. */
    shopStory?: Partial<Record<StoryStep, StoryAnswer['answer']>>;
  }
}

export const account: Service = {
  api: [accountApi, storyApi, uploadApi, placeApi],
  pages: [aadhaarPage, mapTiles, uploadedFiles],
  controls: reviewer,
  shopPanel: reviewPanel,
  worldPanel: kycRulesPanel,
  changeShop(shop, { shopStory = {}, isVerificationCallDue }) {
    for (const [step, answer] of Object.entries(shopStory))
      storyAnswersOf(shop).set(step as StoryStep, answer);
    if (isVerificationCallDue !== undefined) accountOf(shop).isVerificationCallDue = isVerificationCallDue;
  },
};
