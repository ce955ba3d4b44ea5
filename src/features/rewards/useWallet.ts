import { useEffect } from 'react';
import type { Rewards } from '@/core/api/types/wallet';
import { rewardsLoadRequest } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';

/** The server may leave out fields that are empty or 0. */
const filledIn = ({ data }: Rewards) => ({
  balance: data.balance ?? 0,
  creditEvents: data.creditEvents ?? [],
  debitEvents: data.debitEvents ?? [],
  transactions: data.transactions ?? [],
});

export type FullWallet = ReturnType<typeof filledIn>;

/** The shop's wallet from the store. It is loaded again when the screen opens; the stored one is shown meanwhile. */
export function useWallet() {
  const dispatch = useDispatch();
  const rewards = useMain((main) => main.rewards);
  const isLoading = useMain((main) => main.requestsProcessing.REWARDS_LOAD_REQUEST === true);
  const hasFailed = useMain((main) => main.requestsFailure.REWARDS_LOAD_REQUEST === true);

  useEffect(() => {
    dispatch(rewardsLoadRequest());
  }, [dispatch]);

  return {
    wallet: rewards && filledIn(rewards),
    isLoading,
    hasFailed,
    reload: () => void dispatch(rewardsLoadRequest()),
  };
}
