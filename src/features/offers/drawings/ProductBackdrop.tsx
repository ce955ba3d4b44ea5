import { StyleSheet, View } from 'react-native';
import { Circle, Path } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';
import { Sparkle } from './Sparkle';

const RAYS = 16;
const edge = (step: number) => {
  const angle = (Math.PI * step) / RAYS;
  return `${(100 + 150 * Math.cos(angle)).toFixed(1)} ${(100 + 150 * Math.sin(angle)).toFixed(1)}`;
};
const rays = Array.from({ length: RAYS }, (_, ray) => `M100 100L${edge(2 * ray)}L${edge(2 * ray + 1)}Z`).join(
  '',
);

/** Rays and confetti behind the products of a poster. It covers the box that it stands in. */
export function ProductBackdrop() {
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 200 200" preserveAspectRatio="xMidYMid slice">
        <Path d={rays} fill={COLORS.YELLOW_LIGHTER} />
        <Sparkle at={[24, 20]} size={8} fill={COLORS.PINK_LIGHT} />
        <Sparkle at={[100, 54]} size={5} fill={COLORS.YELLOW_DARK} />
        <Sparkle at={[178, 182]} size={7} fill={COLORS.BLUE_LIGHT} />
        <Circle cx={176} cy={22} r={3} fill={COLORS.GREEN} />
        <Circle cx={20} cy={178} r={3} fill={COLORS.YELLOW_DARK} />
      </Svg>
    </View>
  );
}
