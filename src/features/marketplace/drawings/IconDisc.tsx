import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from '@/platform/svg';
import { COLORS, type ColorName } from '@/ui/theme';

interface Props {
  Icon: ComponentType<SvgProps>;
  color: ColorName;
  size: number;
  /** Draws a ring with a coloured icon instead of a filled disc with a white icon. */
  isHollow?: boolean;
}

export function IconDisc({ Icon, color, size, isHollow = false }: Props) {
  const backgroundColor = COLORS[isHollow ? 'WHITE' : color];
  return (
    <View style={[styles.disc, { width: size, height: size, borderColor: COLORS[color], backgroundColor }]}>
      <Icon width={size * 0.64} height={size * 0.64} color={COLORS[isHollow ? color : 'WHITE']} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 99 },
});
