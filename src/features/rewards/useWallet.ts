import { useEffect } from 'react';
import type { Rewards } from '@/core/api/types/wallet';
import { rewardsLoadRequest } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';

/** A list that the server leaves out is an empty one. */
const filledIn = ({ data }: Rewards) => ({
  balance: data.balance ?? 0,
  creditEvents: data.creditEvents ?? [],
  debitEvents: data.debitEvents ?? [],
  transactions: data.transactions ?? [],
});

export type FullWallet = ReturnType<typeof filledIn>;

/** The wallet that the whole app shares, loaded anew when the screen opens. The held one shows meanwhile. */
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
