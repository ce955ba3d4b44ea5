import { StyleSheet, View } from 'react-native';
import { useCountdown } from '@/core/hooks/timers';
import { AppText } from '@/ui/AppText';
import { ClockIcon } from '@/ui/drawings/ClockIcon';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { timeLeft } from './timeLeft';
import { useEndOfSale } from './useEndOfSale';

/** Shows how long a flash sale still runs, and reloads the flash sales when it ends. */
export function FlashSaleTimer({ expiryDate }: { expiryDate?: string | null }) {
  const text = useText();
  const endSale = useEndOfSale();
  const end = Date.parse(expiryDate ?? '');
  const hasEnd = !Number.isNaN(end);
  const left = useTimeLeft(hasEnd ? end : null, () => endSale(end));

  function describe() {
    if (left.kind === 'clock') return left.clock;
    if (left.kind === 'over') return text('SALE_ENDED');
    return left.days === 1 ? text('EXPIRING_IN_ONE_DAY') : text('EXPIRING_IN_DAYS', { days: left.days });
  }

  if (!hasEnd) return null;
  return (
    <View style={styles.timer}>
      {left.kind === 'clock' && <ClockIcon width={16} height={16} />}
      <AppText size="MD" weight="BOLD" style={styles.text}>
        {describe()}
      </AppText>
    </View>
  );
}

/** A hook of its own, or React Compiler would draw the clock's icon again with each second. */
const useTimeLeft = (end: number | null, onEnd: () => void) => timeLeft(useCountdown(end, onEnd));

const styles = StyleSheet.create({
  timer: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[1], flexShrink: 1 },
  // Digits of equal width keep the running clock from jittering.
  text: { flexShrink: 1, fontVariant: ['tabular-nums'] },
});
