import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/AppText';
import { CheckboxIcon } from '@/ui/drawings/CheckboxIcon';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, type ColorName, SPACERS } from '@/ui/theme';

interface Props {
  label: string;
  isOn: boolean;
  color?: ColorName;
  disabled?: boolean;
  onPress: () => void;
}

/** A checkbox with a label. */
export function Tick({ label, isOn, color = 'GREEN', disabled = false, onPress }: Props) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={isOn}
      disabled={disabled}
      style={[styles.tick, disabled && styles.faded]}
      onPress={onPress}
    >
      {isOn ? (
        <CheckCircleIcon width={22} height={22} fill={COLORS[color]} />
      ) : (
        <CheckboxIcon width={22} height={22} checked={false} />
      )}
      <AppText size="MD" weight="BOLD" style={styles.label}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tick: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: SPACERS[2], minHeight: 40 },
  label: { flexShrink: 1 },
  faded: { opacity: 0.3 },
});
