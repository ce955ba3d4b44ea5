import type { Profile } from '@/core/api/types/account';
import type { MainState } from '@/core/state/types';
import { isBankReminderShown } from './reminders';
import { isReadyToLaunch, setupStage } from './setupStage';
import type { HomeData } from './types';

type Lists = Pick<MainState, 'storeCategories' | 'coupons' | 'flashSale' | 'banners' | 'orderCountStats'>;

export interface HomeState extends HomeData, Lists {
  /** Whether the reminder about the bank details is due. */
  bankReminder: boolean;
}

/** The blocks of the home for a shop, from top to bottom. */
export function homeBlocks(profile: Profile, home: HomeState): HomeBlock[] {
  const blocks = blocksOf(profile, home);
  return (Object.keys(blocks) as HomeBlock[]).filter((block) => blocks[block]);
}

export type HomeBlock = keyof ReturnType<typeof blocksOf>;

function blocksOf(profile: Profile, home: HomeState) {
  const { businessDetail, deliveryDetail, productAdd, customerAdd, bankDetail } = profile.setupStages ?? {};
  const isLive = profile.onHomeDelivery === true;
  const isLaunched = profile.setupCompleted === true;
  const { bogoOffers, freeGiftOffers } = home;

  return {
    shopLink: isLive && Boolean(profile.website),
    setUp: !isLive,
    missingBankDetails: !isLaunched && setupStage(profile) === null && !bankDetail,
    delisted: profile.isDelistedStore === true,
    offline: isLive && !profile.isDelivering,
    whatsApp: isLive,
    marketplace: true,
    promote: isLive || isLaunched || isReadyToLaunch(profile),
    freeSms: true,
    flashSale: isLive && Boolean(home.flashSale?.count),
    coupons: isLive && Boolean(home.coupons?.count),
    latestReviews: isLive && Boolean(home.dailyReviewSummary?.count),
    banners: Boolean(home.banners?.length),
    testOrder: profile.hasDemoTestOrder === true,
    missingDetails: !isLaunched && !(businessDetail && deliveryDetail),
    missingProducts: (!isLaunched && !productAdd) || home.storeCategories?.length === 0,
    missingCustomers: !isLaunched && !customerAdd,
    bankReminder: isBankReminderShown(profile, home.bankReminder, home.orderCountStats),
    comboOffers: isLive && Boolean(bogoOffers?.results.length),
    valueOffers: isLive && Boolean(freeGiftOffers?.results.length),
    noOffers: isLive && bogoOffers?.results.length === 0 && freeGiftOffers?.results.length === 0,
    referral: isLive,
  };
}
