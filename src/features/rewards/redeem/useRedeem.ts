import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { RewardItem } from '@/core/api/types/wallet';
import { errorToast } from '@/core/helpers/errorToast';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import type { RootState } from '@/core/state/store';
import { useText } from '@/ui/useText';
import { type RedeemOutcome, redeemReward } from './redeemReward';

export type RedeemState = 'loading' | RedeemOutcome | null;

/** A card's redeem button and its dialog. A dialog that was closed while it waited comes back with the outcome. */
export function useRedeem(reward: RewardItem, balance: number) {
  const store = useStore<RootState>();
  const text = useText();
  const tellFailure = useFailureToast(reward.name);
  const [state, setState] = useState<RedeemState>(null);
  const hasLeft = useRef(false);

  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  function hear(outcome: RedeemOutcome) {
    if (!hasLeft.current) setState(outcome);
    else if (outcome === 'error') tellFailure();
    else if (outcome === 'unsure') errorToast(text('REWARD_MAY_BE_ORDERED'), false);
  }

  function redeem() {
    const { is_applicable, coin } = reward;
    if (!is_applicable || coin == null) errorToast('Rewards not applicable', false);
    else if (balance < coin) errorToast(`${coin - balance} coins more to unlock`, false);
    else {
      setState('loading');
      redeemReward(store, { ...reward, coin }, balance, hear);
    }
  }

  return { state, redeem, close: () => setState(null) };
}
