import type { Dispatch } from '@reduxjs/toolkit';
import { rewardsRedeem } from '@/core/api/walletApi';
import { watchSession } from '@/core/session/watchSession';
import { rewardsPatchRequest, setRewardActionData } from './actions';
import { stateStore } from './store';
import type { RewardActionData } from './types';

const COINS_SHOWN_MS = 4000;
const COINS_PER_EVENT = 5;

/** For what the wallet credits coins. Redeeming a reward sends that reward's own code. */
export const rewardEventCodes = {
  CARD_SHARE: 'card_share',
  ACCEPT_ORDER: 'accept_order',
  MODIFY_ORDER: 'modify_order',
  SHOP_OFFERS: 'shop_offers',
} as const;

let hiding: ReturnType<typeof setTimeout> | undefined;

/** Shows the coins toast on whatever page the retailer is. News that follow each other get their full time. */
export function showCoins(dispatch: Dispatch, reward: RewardActionData) {
  clearTimeout(hiding);
  dispatch(setRewardActionData(reward));
  hiding = setTimeout(() => dispatch(setRewardActionData(null)), COINS_SHOWN_MS);
}

type EarningCode = (typeof rewardEventCodes)[keyof typeof rewardEventCodes];

/** Asks the wallet for the coins of an event. A refusal shows nothing: the retailer's own work went well. */
export function earnCoins(dispatch: Dispatch, eventCode: EarningCode) {
  const showCredit = () => showCoins(dispatch, { value: COINS_PER_EVENT, type: 'Credit' });
  dispatch(rewardsPatchRequest({ type: 'async', callback: showCredit }, undefined, { eventCode }));
}

/**
 * For coins that are earned once an answer is there, which may take long. Call it when the work begins: the function
 * that it returns is `earnCoins` for the shop of then, also when the retailer has gone on to another one.
 */
export function coinsForThisShop(dispatch: Dispatch) {
  const { isSameRetailer, isSameShop } = watchSession();
  const shop = stateStore.getState().main.profile?.code;

  return (eventCode: EarningCode) => {
    if (isSameShop()) earnCoins(dispatch, eventCode);
    // Its coins are neither shown nor kept on the phone, which now belongs to the other shop's wallet.
    else if (isSameRetailer() && shop) void rewardsRedeem({ eventCode }, shop);
  };
}
