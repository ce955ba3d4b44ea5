import * as homeApi from '@/core/api/homeApi';
import type { Calls } from '../../testing';

export const modules = [homeApi];

export const calls: Calls = async (call) => {
  await call(
    homeApi.banners,
    'GET',
    {},
    (await call(homeApi.banners, 'GET', { banner_type: 'B2B_HOME' })).results[0].uid,
  );
  await call(homeApi.storeReviews, 'GET');
  await call(homeApi.storeReviewSummary, 'GET');
  await call(homeApi.storeTodaysReviews, 'GET');
  await call(homeApi.metrixImprovementTips, (await call(homeApi.storePerfIndicators)).data[0].id, true);
  await call(homeApi.unlockPremiumStoreIndicator);
};
