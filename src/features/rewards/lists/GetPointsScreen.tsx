import { useText } from '@/ui/useText';
import { RewardTaskCard } from '../tasks/RewardTaskCard';
import { WalletList } from './WalletList';

/** All tasks that earn coins. */
export function GetPointsScreen() {
  const text = useText();
  return (
    <WalletList
      title={text('GET_COINS')}
      entriesOf={(wallet) => wallet.creditEvents}
      renderCard={(task, balance) => <RewardTaskCard getPointDetails={task} pointBalance={balance} />}
    />
  );
}
