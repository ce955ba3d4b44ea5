import { AppText } from '@/ui/AppText';
import { SuccessBadgeIcon } from '@/ui/drawings/SuccessBadgeIcon';
import { Spinner } from '@/ui/Spinner';
import { useText } from '@/ui/useText';
import { RewardDialog } from './RewardDialog';
import type { RedeemState } from './useRedeem';

interface Props {
  rewardName: string;
  state: RedeemState;
  onClose: () => void;
}

/** Shows that a reward is being redeemed, and then the result. */
export function RedeemDialog({ rewardName, state, onClose }: Props) {
  const text = useText();
  if (!state) return null;
  return (
    <RewardDialog
      label={rewardName}
      hasCloseMark={state === 'success'}
      hasOkay={state !== 'loading'}
      onClose={onClose}
    >
      {state === 'loading' && <Spinner size={36} />}
      {state === 'error' && (
        <AppText role="alert" color="RED" align="center">
          Error: Something Went Wrong. Please try again later
        </AppText>
      )}
      {state === 'unsure' && (
        <AppText role="alert" align="center">
          {text('REWARD_MAY_BE_ORDERED')}
        </AppText>
      )}
      {state === 'success' && (
        <>
          <SuccessBadgeIcon width={74} height={74} />
          <AppText weight="BLACK" align="center" role="heading" aria-level={2}>
            Your Order has been recorded!
          </AppText>
          <AppText size="MD" align="center">
            Our team will reach out to you soon
          </AppText>
        </>
      )}
    </RewardDialog>
  );
}
