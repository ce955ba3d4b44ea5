/*
 * Draws the onboarding forms' submit button, with a spinner before the label while work is under
 * way.
 */
import { ActivityIndicator } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { onboardingStyles } from '../../onboardingStyles';

interface Props {
  label: string;
  /** What the last press began is still under way. */
  busy: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function BusyButton({ label, busy, disabled = false, onPress }: Props) {
  const styles = onboardingStyles();
  // Busy and disabled block presses and look alike. Only the spinner and `aria-busy` tell them
  // apart, so a caller needn't also pass `disabled` while it is busy.
  const isDisabled = busy || disabled;
  return (
    <Touchable
      disabled={isDisabled}
      aria-busy={busy}
      style={isDisabled ? styles.disabledButton : styles.submitButton}
      onPress={onPress}
    >
      {busy && <ActivityIndicator size={16} color={COLORS.WHITE} style={styles.marginRight2} />}
      <AppText weight="BOLD" color="WHITE" align="center">
        {label}
      </AppText>
    </Touchable>
  );
}
