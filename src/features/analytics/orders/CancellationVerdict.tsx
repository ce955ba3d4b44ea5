import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { InfoIcon } from '@/ui/drawings/InfoIcon';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';

/** A shop should cancel less than this percentage of its orders. */
const THRESHOLD = 5;

/** A note that praises a low cancellation rate or warns about a high one. */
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
