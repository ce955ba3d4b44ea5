import { Circle, G, Path, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

const TICKET =
  'M14 22h44a4 4 0 0 1 4 4v6a5 5 0 0 0 0 10v6a4 4 0 0 1-4 4H14a4 4 0 0 1-4-4v-6a5 5 0 0 0 0-10v-6a4 4 0 0 1 4-4Z';

/** Two coupons on top of each other. */
export function CouponIcon(props: SvgProps) {
  return (
    <Svg width={72} height={72} viewBox="0 0 72 72" fill="none" {...props}>
      <Path d={TICKET} fill={COLORS.PINK_LIGHT} transform="rotate(-18 36 37)" />
      <Path d={TICKET} fill={COLORS.BLUE} />
      <G stroke={COLORS.WHITE} strokeWidth={2.25} strokeLinecap="round">
        <Path d="M23 26v23" strokeDasharray="1.5 5" />
        <Path d="M45 29L35 45" />
        <Circle cx={34} cy={32} r={2.75} />
        <Circle cx={46} cy={42} r={2.75} />
      </G>
    </Svg>
  );
}
