import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { COLORS, type ColorName, SPACERS } from '../theme';

interface Props {
  /** Its name for screen readers. */
  label: string;
  /** The label stands before the switch, and a press on it counts too. */
  showLabel?: boolean;
  value: boolean;
  /** Hears the value that is asked for. The switch moves only when `value` does. */
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** Of the thumb while it is on. */
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
  /** It keeps working in a delisted shop. */
  isActivateStore?: boolean;
}

export function Switch({
  label,
  showLabel,
  value,
  onValueChange,
  disabled,
  color = 'GREEN',
  style,
  isActivateStore,
}: Props) {
  return (
    <Touchable
      role="switch"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      isActivateStore={isActivateStore}
      style={[styles.row, style]}
      onPress={() => onValueChange(!value)}
    >
      {showLabel && (
        <AppText size="MD" style={styles.label}>
          {label}
        </AppText>
      )}
      <View
        style={[
          styles.track,
          value && (color === 'BLUE' ? styles.blueTrack : styles.trackOn),
          disabled && styles.faded,
        ]}
      >
        <View style={[styles.thumb, value && [styles.thumbOn, { backgroundColor: COLORS[color] }]]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[3], minHeight: 44 },
  label: { flexGrow: 1, flexShrink: 1 },
  track: { width: 36, height: 16, borderRadius: 8, backgroundColor: COLORS.GREY_LIGHT },
  trackOn: { backgroundColor: COLORS.GREEN_LIGHT },
  blueTrack: { backgroundColor: COLORS.BLUE_LIGHT_80 },
  faded: { opacity: 0.5 },
  thumb: { width: 22, height: 22, marginVertical: -3, borderRadius: 11, backgroundColor: COLORS.GREY },
  thumbOn: { marginLeft: 14 },
});
