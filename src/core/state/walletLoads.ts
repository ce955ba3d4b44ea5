import { NO_ANSWER } from '@/core/api/http';
import { rewardsLoad } from '@/core/api/walletApi';

let round = 0;

/** After coins were spent: a load that is still on its way would bring them back. */
export function dropRunningWalletLoads() {
  round += 1;
}

export async function loadWallet() {
  const begunIn = round;
  const answer = await rewardsLoad();
  return begunIn === round ? answer : NO_ANSWER;
}
