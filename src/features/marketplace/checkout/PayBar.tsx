import { StyleSheet, View } from 'react-native';
import { rupees } from '@/core/helpers/rupees';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  total?: number | null;
  disabled: boolean;
  onPress: () => void;
}

export function PayBar({ total, disabled, onPress }: Props) {
  const text = useText();
  const ink = disabled ? 'BLACK_LIGHTER' : 'WHITE';
  return (
    <Touchable disabled={disabled} style={styles.bar} onPress={onPress}>
      <View style={styles.total}>
        <AppText size="MD" weight="BLACK" align="center">
          {rupees(total)}
        </AppText>
        <AppText size="SM" weight="BLACK" color="BLUE" align="center">
          {text('TOTAL_BILL').toUpperCase()}
        </AppText>
      </View>
      <View style={[styles.button, disabled && styles.dead]}>
        <AppText size="MD" weight="BLACK" color={ink} align="center" style={styles.label}>
          {text('CONTINUE_TO_PAYMENT').toUpperCase()}
        </AppText>
        <ChevronRightIcon width={18} height={18} color={COLORS[ink]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], padding: SPACERS[2] },
  total: { flex: 3 },
  button: {
    flex: 7,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: SPACERS[2],
    borderRadius: 8,
    backgroundColor: COLORS.BLUE,
  },
  dead: { backgroundColor: COLORS.GREY_LIGHTER },
  label: { flexShrink: 1 },
});
