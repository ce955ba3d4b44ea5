import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CoinHistoryRow } from '../history/CoinHistoryRow';
import { RewardRedeemCard } from '../redeem/RewardRedeemCard';
import { RewardTaskCard } from '../tasks/RewardTaskCard';
import type { FullWallet } from '../useWallet';
import { WalletPage } from '../WalletPage';
import { BAND_OVERLAP, BalanceBand } from './BalanceBand';
import { HubSection } from './HubSection';
import { reportAllHistory, reportAllRewards, reportAllTasks } from './hubEvents';
import { RewardsFaq } from './RewardsFaq';

const LATEST_MOVES = 5;
const CARD_WIDTH = 320;
/** What a card leaves free of a narrow window, so that its buttons are in sight and the next card shows. */
const BESIDE_CARD = 40;

/** The shop's coins: the balance, tasks that earn them, rewards, and the latest transactions. */
export function RetailersRewardScreen() {
  const text = useText();
  return <WalletPage title={text('RETAILER_REWARD')}>{(wallet) => <Hub {...wallet} />}</WalletPage>;
}

function Hub({ balance, creditEvents, debitEvents, transactions }: FullWallet) {
  const navigator = useNavigator();
  const text = useText();
  const { width } = useWindowDimensions();
  const cardSize = { width: Math.min(CARD_WIDTH, width - BESIDE_CARD) };

  function openTasks() {
    navigator.navigate('GetPoints');
    reportAllTasks(creditEvents);
  }

  function openRewards() {
    navigator.navigate('Rewards');
    reportAllRewards(debitEvents);
  }

  function openHistory() {
    navigator.navigate('PointHistory');
    reportAllHistory(balance);
  }

  return (
    <ScrollView>
      <BalanceBand balance={balance} />
      <View style={styles.sections}>
        <HubSection title={text('GET_COINS')} onViewAll={openTasks}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
            {creditEvents.map((task) => (
              <View key={task.code} style={cardSize}>
                <RewardTaskCard getPointDetails={task} pointBalance={balance} />
              </View>
            ))}
          </ScrollView>
        </HubSection>
        <HubSection title={text('REWARDS')} onViewAll={openRewards}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
            {debitEvents.map((reward) => (
              <RewardRedeemCard key={reward.code} reward={reward} pointBalance={balance} style={cardSize} />
            ))}
          </ScrollView>
        </HubSection>
        {transactions.length > 0 && (
          <HubSection title={text('COIN_HISTORY')} isRuled onViewAll={openHistory}>
            <View style={styles.inset}>
              {transactions.slice(0, LATEST_MOVES).map((point) => (
                <CoinHistoryRow key={point.id} point={point} />
              ))}
            </View>
          </HubSection>
        )}
        <HubSection title="FAQs" isRuled>
          <View style={styles.inset}>
            <RewardsFaq />
          </View>
        </HubSection>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sections: {
    gap: SPACERS[4],
    marginTop: -BAND_OVERLAP,
    paddingHorizontal: SPACERS[2],
    paddingBottom: SPACERS[6],
  },
  strip: { gap: SPACERS[2], paddingHorizontal: SPACERS[2] },
  inset: { paddingHorizontal: SPACERS[3] },
});
