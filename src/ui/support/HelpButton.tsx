import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from '@/platform/svg';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';

interface Props {
  Icon: ComponentType<SvgProps>;
  label: string;
  onPress: () => void;
}

/** A button of the support sheet. */
export function HelpButton({ Icon, label, onPress }: Props) {
  return (
    <Touchable style={styles.button} underlayColor={COLORS.GREEN_DARK} onPress={onPress}>
      <Icon width={48} height={48} viewBox="-6 -6 36 36" color={COLORS.WHITE} />
      <AppText size="XREG" weight="BOLD" color="WHITE" style={styles.label}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    minHeight: 48,
    paddingRight: SPACERS[2],
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: COLORS.GREEN,
  },
  label: { flex: 1 },
});
