import { StyleSheet } from 'react-native';
import { getInitials } from '@/core/helpers/names';
import { AppImage } from './AppImage';
import { AppText, type AppTextProps } from './AppText';
import { COLORS } from './theme';

/** The initials of a name, or its first letter for a name in an Indian script, which has no initials. */
export const lettersOf = (name: string) => getInitials(name) || firstLetterOf(name.trim());
export const firstLetterOf = (name: string) => Array.from(name)[0] ?? '';

interface Props {
  letters: string;
  /** Shown instead of the letters, unless it is broken. */
  picture?: string | null;
  width?: number;
  textStyles?: Pick<AppTextProps, 'size' | 'color'>;
}

/** A round badge for a person's name. */
export function InitialsBadge({ letters, picture, width = 44, textStyles }: Props) {
  const initials = (
    <AppText size="XREG" weight="BLACK" color="BLUE" {...textStyles}>
      {letters}
    </AppText>
  );
  const disc = { width, height: width, borderRadius: width / 2 };
  return <AppImage source={picture} label="" placeholder={initials} style={[styles.badge, disc]} />;
}

const styles = StyleSheet.create({ badge: { backgroundColor: COLORS.BLUE_LIGHTER } });
