import type { Service } from '../service';
import { walletApi, walletOf } from './walletApi';

declare module '../service' {
  interface ShopWish {
    coins?: number;
  }
}

export const rewards: Service = {
  api: [walletApi],
  changeShop(shop, { coins }) {
    if (coins !== undefined) walletOf(shop).balance = coins;
  },
};
