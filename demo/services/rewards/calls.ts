import * as walletApi from '@/core/api/walletApi';
import type { Calls } from '../../testing';

export const modules = [walletApi];

export const calls: Calls = async (call) => {
  await call(walletApi.rewardsLoad);
  await call(walletApi.rewardsRedeem, { eventCode: 'card_share' });
  await call(walletApi.walletTransactions, { month: 1, year: 2024 });
};
