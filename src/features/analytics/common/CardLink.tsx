import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { CircledArrowIcon } from '../drawings/CircledArrowIcon';

interface Props {
  label: string;
  Icon?: ComponentType<SvgProps>;
  onPress: () => void;
}

/** The link beside a card's title, to its detail page. */
export function CardLink({ label, Icon = CircledArrowIcon, onPress }: Props) {
  return (
    <Touchable style={styles.link} onPress={onPress}>
      <AppText size="SM" weight="BOLD" color="BLUE" align="right" style={styles.label}>
        {label.toUpperCase()}
      </AppText>
      <Icon width={18} height={18} color={COLORS.BLUE} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[1], maxWidth: '40%' },
  label: { flexShrink: 1 },
});
