import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/AppText';
import { CoinIcon } from '@/ui/drawings/CoinIcon';
import { StorePerformanceIndicators } from '@/ui/performance/StorePerformanceIndicators';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  show: boolean;
  isBonusOrder?: boolean;
  /** Called when the retailer keeps the order. */
  onClose: () => void;
  onCancelOrder: () => void;
}

/** Warns what a rejection costs the shop. */
export function OrderCancelWarning({ show, isBonusOrder = false, onClose, onCancelOrder }: Props) {
  const text = useText();
  const banner = (
    <>
      <LinearGradient
        colors={[COLORS.RED_NEW_LIGHT, COLORS.WHITE]}
        locations={[0, 0.5]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.reward}
      >
        <CoinIcon />
        <AppText size="SM" weight="BLACK" style={styles.words}>
          {text('COINS_FOR_NO_CANCELLATION')}
        </AppText>
      </LinearGradient>
      <StorePerformanceIndicators page="CANCEL_ORDER" ctSource="Order Cancellation" isModalVisible={show} />
    </>
  );
  return (
    <NoticeDialog
      show={show}
      banner={banner}
      heading={text('ARE_YOU_SURE')}
      backdropTappable={false}
      onClose={onClose}
      buttons={[
        { label: text('CANCEL_ORDER'), color: isBonusOrder ? undefined : 'RED', onPress: onCancelOrder },
        isBonusOrder
          ? { label: text('ACCEPT_ORDER_STR'), color: 'GREEN_DARK_1', onPress: onClose }
          : { label: text('MODIFY_ORDER'), onPress: onClose },
      ]}
    >
      {text(isBonusOrder ? 'BONUS_ORDER_CANCEL_DESC' : 'ORDER_CANCEL_DESC')}
    </NoticeDialog>
  );
}

const styles = StyleSheet.create({
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[6],
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  words: { flexShrink: 1 },
});
