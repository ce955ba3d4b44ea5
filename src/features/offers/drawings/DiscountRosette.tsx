import { Path, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';
import { Sparkle } from './Sparkle';

const POINTS = 40;
const outline = Array.from({ length: POINTS }, (_, index) => {
  const [angle, radius] = [(2 * Math.PI * index) / POINTS, index % 2 ? 49 : 54];
  return `${(55 + radius * Math.cos(angle)).toFixed(1)} ${(55 + radius * Math.sin(angle)).toFixed(1)}`;
}).join('L');

/** The jagged seal behind the discount of the retailer's own offer. */
export function DiscountRosette(props: SvgProps) {
  return (
    <Svg width={110} height={110} viewBox="0 0 110 110" {...props}>
      <Path
        d={`M${outline}Z`}
        fill={COLORS.PINK}
        stroke={COLORS.PINK}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Sparkle at={[101, 9]} size={9} fill={COLORS.BLUE_LIGHT} />
      <Sparkle at={[8, 102]} size={8} fill={COLORS.YELLOW_DARK} />
    </Svg>
  );
}
