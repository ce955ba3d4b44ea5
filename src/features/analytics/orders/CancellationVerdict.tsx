import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { InfoIcon } from '@/ui/drawings/InfoIcon';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';

/** In per cent: a shop should cancel less than this. */
const THRESHOLD = 5;

/** Tells whether the shop cancels too many of its orders. */
export function CancellationVerdict({ rate }: { rate: number }) {
  const styles = useAnalyticsStyles();
  const text = useText();
  const isGood = rate < THRESHOLD;
  const color = isGood ? 'BLUE' : 'RED';

  function explanation() {
    if (isGood) return text('CANCELLATION_TRHESOLD_NOT_BREACHED_DESC', { rate: THRESHOLD });
    if (rate === THRESHOLD) return text('CANCELLATION_TRHESOLD_REACHED_DESC', { rate });
    return text('CANCELLATION_TRHESOLD_BREACHED_DESC', { rate, threshold: THRESHOLD });
  }

  return (
    <View style={styles.note}>
      <InfoIcon width={16} height={16} color={COLORS[color]} />
      <AppText size="SM" color={color} style={styles.flex1}>
        <AppText
          size="SM"
          weight="BOLD"
          color={color}
        >{`${text(isGood ? 'AWESOME' : 'ATTENTION')}! `}</AppText>
        {explanation()}
      </AppText>
    </View>
  );
}
