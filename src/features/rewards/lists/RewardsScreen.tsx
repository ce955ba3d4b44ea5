import { useText } from '@/ui/useText';
import { RewardRedeemCard } from '../redeem/RewardRedeemCard';
import { WalletList } from './WalletList';

/** All rewards that can be bought with coins. */
export function RewardsScreen() {
  const text = useText();
  return (
    <WalletList
      title={text('REWARDS')}
      entriesOf={(wallet) => wallet.debitEvents}
      renderCard={(reward, balance) => <RewardRedeemCard reward={reward} pointBalance={balance} />}
    />
  );
}
