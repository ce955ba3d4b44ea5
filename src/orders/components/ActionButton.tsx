/*
 * Draws an order's main button, with room for a spinner before the label and something extra after
 * it.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useOrderDetailsStyles } from '../useOrderDetailsStyles';

interface Props {
  label: string;
  /**
   * This alone decides whether presses are taken and which colours are used. `isBusy` adds only
   * the spinner and `aria-busy`, so a caller that wants presses blocked meanwhile has to pass
   * both.
   */
  disabled?: boolean;
  /** What it started is still running. */
  isBusy?: boolean;
  /** Stands behind the label. */
  extra?: ReactNode;
  onPress?: () => void;
}

/** The green button with which an order goes on. */
export function ActionButton({ label, disabled = false, isBusy = false, extra, onPress }: Props) {
  const styles = useOrderDetailsStyles();
  return (
    <Touchable
      disabled={disabled}
      aria-busy={isBusy}
      style={[disabled ? styles.disabledButton : styles.submitButton, own.button]}
      onPress={onPress}
    >
      {isBusy && <ActivityIndicator size={16} color={COLORS.GREEN_DARK_2} />}
      <AppText
        size="XREG"
        weight="BOLD"
        color={disabled ? 'GREEN_DARK_2' : 'WHITE'}
        align="center"
        style={own.label}
      >
        {label}
      </AppText>
      {extra}
    </Touchable>
  );
}

/**
 * Applied after the shared style, so these values win. The shrinking label lets long text wrap
 * beside the spinner and the extra.
 */
const own = StyleSheet.create({ button: { flexGrow: 1, gap: 8 }, label: { flexShrink: 1 } });
