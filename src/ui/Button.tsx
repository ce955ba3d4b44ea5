import type { ComponentType, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from '@/platform/svg';
import { AppText, type AppTextProps } from './AppText';
import { Spinner } from './Spinner';
import { Touchable, type TouchableProps } from './Touchable';
import { COLORS, SPACERS } from './theme';

/** The colours when pressed and when disabled. The text of a disabled button stays dark enough to read in sunlight. */
const LOOKS = {
  GREEN: { pressed: 'GREEN_DARK', pale: 'GREEN_LIGHT', paleText: 'GREEN_DARK_2' },
  BLUE: { pressed: 'BLUE_DARK', pale: 'BLUE_LIGHTER', paleText: 'BLUE' },
  RED: { pressed: 'RED_NEW', pale: 'RED_LIGHT', paleText: 'RED' },
  GREY: { pressed: 'GREY_LIGHTER', pale: 'GREY_LIGHT', paleText: 'GREY_DARK' },
  ORANGE_WARNING: { pressed: 'RED', pale: 'RED_WARNING', paleText: 'RED' },
} as const;

interface Props extends Omit<TouchableProps, 'children' | 'underlayColor'> {
  label: string;
  color?: keyof typeof LOOKS;
  /** Shows a spinner, while the action of the last press is running. */
  isBusy?: boolean;
  textStyles?: Pick<AppTextProps, 'size' | 'weight' | 'color' | 'align'>;
  /** Shown before the label, in the label's colour. */
  Icon?: ComponentType<SvgProps>;
  iconSize?: number;
  /** Shown after the label. */
  extra?: ReactNode;
}

/** The filled button for a page's main action. */
export function Button({
  label,
  color = 'GREEN',
  isBusy = false,
  disabled = false,
  textStyles,
  Icon,
  iconSize = 20,
  extra,
  style,
  ...target
}: Props) {
  const { pressed, pale, paleText } = LOOKS[color];
  const isPale = disabled || isBusy;
  return (
    <Touchable
      {...target}
      disabled={isPale}
      aria-busy={isBusy}
      underlayColor={COLORS[pressed]}
      style={[
        styles.button,
        { backgroundColor: COLORS[color] },
        style,
        isPale && { backgroundColor: COLORS[pale] },
      ]}
    >
      {isBusy && <Spinner size={16} color={paleText} />}
      {Icon && !isBusy && (
        <Icon width={iconSize} height={iconSize} color={COLORS[isPale ? paleText : 'WHITE']} />
      )}
      <AppText
        weight="BOLD"
        color={isPale ? paleText : 'WHITE'}
        align="center"
        {...textStyles}
        style={styles.label}
      >
        {label}
      </AppText>
      {extra}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[2],
    minHeight: 48,
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[2],
    borderRadius: 8,
  },
  label: { flexShrink: 1 },
});
