import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { flashSaleUpdateAfterRemove, logout, setRewardActionData, shopChanged, updateState } from './actions';
import { mainFamilies } from './mainFamilies';
import { applyStep } from './requests';
import type { MainState, RequestFlags } from './types';

type Name = keyof typeof mainFamilies;

const noFlags = (): RequestFlags<Name> =>
  Object.fromEntries(
    Object.keys(mainFamilies)
      // These three only get a flag when they are first used.
      .filter((name) => !['REFRESH_ACCESS_TOKEN', 'ORDER_COUNT_STATS', 'REWARDS_PATCH'].includes(name))
      .map((name) => [`${name}_REQUEST`, false]),
  );

/** Data of a single shop, cleared after a switch of shop. */
const NO_SHOP_CACHES = {
  orderCountStats: null,
  productOverview: {},
  archivedProducts: null,
  recommendationStats: null,
  storeProducts: null,
  storeCategories: null,
  storeReviews: null,
  addedProductCount: 0,
  coupons: null,
  banners: null,
  offerBanners: null,
  stories: null,
  flashSale: null,
  catalogueSyncMeta: null,
  rewards: null,
  rewardActionData: null,
} satisfies Partial<MainState>;

const initialState: MainState<Name> = {
  language: 'en',
  requestsProcessing: noFlags(),
  requestsFailure: noFlags(),
  stores: null,
  profile: null,
  orderStats: null,
  Strings: null,
  coachMarks: null,
  signOuts: 0,
  shopChanges: 0,
  ...NO_SHOP_CACHES,
};

export const mainReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(updateState, (main, { payload }) => {
      Object.assign(main, payload.state);
    })
    .addCase(logout, (main) => {
      main.requestsProcessing = noFlags();
      main.requestsFailure = noFlags();
      main.stores = null;
      main.profile = null;
      main.signOuts += 1;
    })
    .addCase(shopChanged, (main) => {
      Object.assign(main, NO_SHOP_CACHES, { requestsProcessing: noFlags(), requestsFailure: noFlags() });
      main.shopChanges += 1;
    })
    .addCase(flashSaleUpdateAfterRemove, ({ flashSale }, { payload }) => {
      if (!flashSale) return;
      const others = flashSale.results.filter((item) => item.appExId !== payload.offerId);
      // A list that has loaded meanwhile no longer includes the offer.
      flashSale.count -= flashSale.results.length - others.length;
      flashSale.results = others;
    })
    .addCase(setRewardActionData, (main, { payload }) => {
      main.rewardActionData = payload.rewardActionData;
    })
    .addMatcher(
      (action: UnknownAction) => /_(REQUEST|SUCCESS|FAILURE)$/.test(action.type),
      (main, action) => applyStep(main, action, mainFamilies),
    );
});
