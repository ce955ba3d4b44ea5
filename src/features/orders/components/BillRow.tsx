import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { InfoIcon } from '@/ui/drawings/InfoIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, type ColorName, type FontName, SPACERS } from '@/ui/theme';

interface Props {
  label: string;
  /** Includes the sign, such as `-₹20`. */
  amount: string;
  labelColor?: ColorName;
  amountColor?: ColorName;
  weight?: FontName;
  /** Adds an info button, which explains the amount. */
  onInfo?: () => void;
}

/** A line of a bill: its name on the left, its amount on the right. */
export function BillRow({ label, amount, labelColor, amountColor, weight, onInfo }: Props) {
  const name = (
    <AppText size="SM" weight={weight} color={labelColor} style={styles.name}>
      {label}
    </AppText>
  );
  return (
    <View style={styles.row}>
      {onInfo ? (
        <Touchable style={styles.label} onPress={onInfo}>
          {name}
          <InfoIcon width={16} height={16} color={COLORS.BLUE} />
        </Touchable>
      ) : (
        <View style={styles.label}>{name}</View>
      )}
      <AppText size="SM" weight={weight} color={amountColor}>
        {amount}
      </AppText>
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: SPACERS[1], gap: SPACERS[2] },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACERS[1] },
  name: { flexShrink: 1 },
} as const;
