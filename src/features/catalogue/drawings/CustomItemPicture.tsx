import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { COIN } from '@/ui/drawings/parts/palette';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A jar with a plus sign. */
export function CustomItemPicture({ width = 72, height = 72, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 72 72" fill="none" {...rest}>
      <Path d="M23 20h22c1 4 6 5 6 11v21a6 6 0 0 1-6 6H23a6 6 0 0 1-6-6V31c0-6 5-7 6-11Z" fill={COIN.GOLD} />
      <Rect x={20} y={12} width={28} height={9} rx={3} fill={COLORS.PINK} />
      <Rect x={17} y={32} width={34} height={16} fill={COLORS.YELLOW_LIGHTER} />
      <Path d="M24 38h16M24 43h10" stroke={COIN.RIM} strokeWidth={2} strokeLinecap="round" />
      <Circle cx={50} cy={49} r={12} fill={COLORS.BLUE} stroke={COLORS.WHITE} strokeWidth={2} />
      <Path d="M50 43.5v11M44.5 49h11" stroke={COLORS.WHITE} strokeWidth={2.2} strokeLinecap="round" />
    </Svg>
  );
}
