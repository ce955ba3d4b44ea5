/*
 * Draws the button for rejecting, which locks itself while the request is being sent.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useOrderDetailsStyles } from '../useOrderDetailsStyles';

interface Props {
  label: string;
  disabled?: boolean;
  /** The rejection is being sent. */
  isBusy?: boolean;
  onPress: () => void;
}

/** The blue button that takes a rejection further. */
export function RejectButton({ label, disabled = false, isBusy = false, onPress }: Props) {
  const looks = useOrderDetailsStyles();
  // Busy and disabled both block presses, but only `disabled` changes the colours. A button that
  // is sending keeps its normal look beside the spinner, so it doesn't seem unavailable.
  return (
    <Touchable
      disabled={disabled || isBusy}
      aria-busy={isBusy}
      style={[disabled ? looks.disabledRejectButton : looks.rejectButton, styles.button]}
      onPress={onPress}
    >
      {isBusy && <ActivityIndicator size={16} color={COLORS.WHITE} />}
      <AppText weight="BLACK" color={disabled ? 'BLUE_LIGHT' : 'WHITE'} align="center" style={styles.label}>
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * Growing lets the button fill its row, and the shrinking label wraps instead of pushing the
 * spinner out.
 */
const styles = StyleSheet.create({
  button: { flexGrow: 1, gap: SPACERS[2] },
  label: { flexShrink: 1 },
});
