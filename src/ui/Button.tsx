import type { ComponentType, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from '@/platform/svg';
import { AppText, type AppTextProps } from './AppText';
import { Spinner } from './Spinner';
import { Touchable, type TouchableProps } from './Touchable';
import { COLORS, SPACERS } from './theme';

/** A button that cannot be pressed is pale, and its text dark enough to be read in the sun. */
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
  /** What the last press began is still under way. */
  isBusy?: boolean;
  textStyles?: Pick<AppTextProps, 'size' | 'weight' | 'color' | 'align'>;
  /** Stands before the label, in its colour. */
  Icon?: ComponentType<SvgProps>;
  iconSize?: number;
  /** Stands behind the label. */
  extra?: ReactNode;
}

/** The filled button that takes a task further. */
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
