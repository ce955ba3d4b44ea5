import type { Store } from '@reduxjs/toolkit';
import { mayHaveBeenDone } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';
import type { RewardItem } from '@/core/api/types/wallet';
import { logEvent } from '@/core/services/engagementTracking';
import { rewardsLoadRequest, rewardsPatchRequest } from '@/core/state/actions';
import { showCoins } from '@/core/state/rewards';
import type { RootState } from '@/core/state/store';
import { dropRunningWalletLoads } from '@/core/state/walletLoads';

/** `unsure`: the answer got lost, and the wallet can't be asked either. */
export type RedeemOutcome = 'success' | 'error' | 'unsure';
type Listener = (outcome: RedeemOutcome) => void;

/** The requests under way, each with who asked last. They outlive the cards, and both screens share them. */
const running = new Map<string, Listener>();

/** Spends coins on a reward. Asked again meanwhile, it sends nothing, and tells the outcome to the new asker. */
export function redeemReward(
  { dispatch, getState }: Store<RootState>,
  reward: RewardItem & { coin: number },
  totalCoins: number,
  onOutcome: Listener,
) {
  const { signOuts, shopChanges } = getState().main;
  // A request of another shop or sign-in never reports back, and must not stand in the way.
  const key = [signOuts, shopChanges, reward.code].join();
  const isRunning = running.has(key);
  running.set(key, onOutcome);
  if (isRunning) return;

  const moves = () => getState().main.rewards?.data.transactions ?? [];
  const knownMoves = new Set(moves().map(({ id }) => id));
  // A move names no code, and the server words its name as it likes.
  const isDebited = () =>
    moves().some(
      ({ id, type, amount }) => !knownMoves.has(id) && type !== 'Credit' && Number(amount) === reward.coin,
    );

  function end(outcome: RedeemOutcome) {
    const tell = running.get(key);
    running.delete(key);
    if (outcome === 'success') {
      logEvent('Item bought', { totalCoins, spendCoins: reward.coin, item: reward.name });
      showCoins(dispatch, { value: reward.coin, type: 'Debit' });
    }
    tell?.(outcome);
  }

  function reload(then?: (hasLoaded: boolean) => void) {
    const tell = (hasLoaded: boolean) =>
      then && ({ type: 'async', callback: () => then(hasLoaded) } as const);
    dropRunningWalletLoads();
    dispatch(rewardsLoadRequest(tell(true), tell(false)));
  }

  // The store has the wallet of the answer by now, which holds if the load fails.
  function succeed() {
    reload();
    end('success');
  }

  function fail(failure: Failure) {
    if (mayHaveBeenDone(failure)) return reload(endByWallet);
    reload();
    end('error');
  }

  function endByWallet(hasLoaded: boolean) {
    if (!hasLoaded) end('unsure');
    else end(isDebited() ? 'success' : 'error');
  }

  dispatch(
    rewardsPatchRequest(
      { type: 'async', callback: succeed },
      { type: 'async', callback: fail },
      { eventCode: reward.code },
    ),
  );
}
