import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { RewardItem } from '@/core/api/types/wallet';
import { errorToast } from '@/core/helpers/errorToast';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import type { RootState } from '@/core/state/store';
import { useText } from '@/ui/useText';
import { type RedeemOutcome, redeemReward } from './redeemReward';

export type RedeemState = 'loading' | RedeemOutcome | null;

/** Redeems a reward, and holds the state of its dialog. If the dialog was closed meanwhile, the result reopens it. */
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

  function showOutcome(outcome: RedeemOutcome) {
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
      redeemReward(store, { ...reward, coin }, balance, showOutcome);
    }
  }

  return { state, redeem, close: () => setState(null) };
}
