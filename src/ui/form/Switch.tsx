import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { COLORS, type ColorName, SPACERS } from '../theme';

interface Props {
  /** The name for screen readers. */
  label: string;
  /** Shows the label before the switch. Pressing the label toggles the switch too. */
  showLabel?: boolean;
  value: boolean;
  /** Called with the requested value. The switch moves only when `value` changes. */
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** The colour of the thumb when the switch is on. */
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
  /** Keeps working in a delisted shop. */
  isActivateStore?: boolean;
  /** See `Touchable`. */
  timeToSee?: number;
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
  timeToSee,
}: Props) {
  return (
    <Touchable
      role="switch"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      isActivateStore={isActivateStore}
      timeToSee={timeToSee}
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACERS[3],
    minHeight: 44,
  },
  // Mustn't grow: on Android the switch would then take the whole width and leave none to the texts beside it.
  label: { flexShrink: 1 },
  track: { width: 36, height: 16, borderRadius: 8, backgroundColor: COLORS.GREY_LIGHT },
  trackOn: { backgroundColor: COLORS.GREEN_LIGHT },
  blueTrack: { backgroundColor: COLORS.BLUE_LIGHT_80 },
  faded: { opacity: 0.5 },
  thumb: { width: 22, height: 22, marginVertical: -3, borderRadius: 11, backgroundColor: COLORS.GREY },
  thumbOn: { marginLeft: 14 },
});
