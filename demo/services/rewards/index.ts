import type { RewardTask } from '@/core/api/types/wallet';
import type { Service } from '../service';
import { walletApi, walletOf } from './walletApi';

declare module '../service' {
  interface ShopWish {
    coins?: number;
    /** Replaces the sample's tasks that earn coins. */
    coinTasks?: RewardTask[];
    /** The codes of rewards that are not available. */
    withheldRewards?: string[];
  }
}

export const rewards: Service = {
  api: [walletApi],
  changeShop(shop, { coins, coinTasks, withheldRewards }) {
    if (coins !== undefined) walletOf(shop).balance = coins;
    if (coinTasks) walletOf(shop).tasks = coinTasks;
    if (withheldRewards) walletOf(shop).withheld = withheldRewards;
  },
};
