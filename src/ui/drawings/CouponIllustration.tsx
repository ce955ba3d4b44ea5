/*
 * Draws a shopping bag and lays a tilted coupon with a percent sign over its lower left. Both are
 * placed by transforms, and the coupon must follow the bag to stay in front.
 */
import { Circle, G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { ShoppingBag } from './parts/ShoppingBag';
import { Svg } from './parts/Svg';

/** A shopping bag with a coupon. */
export function CouponIllustration(props: SvgProps) {
  // The coupon is scaled first, then turned, then moved. The pivot (52, 108) is thus in scaled
  // units: the coupon's middle (62, 128) times 0.82 is about (51, 105), so it turns nearly in
  // place.
  return (
    <Svg width={180} height={180} viewBox="0 0 180 180" fill="none" {...props}>
      <G transform="translate(58 20) scale(1.120)">
        <ShoppingBag mood="happy" />
      </G>
      <G transform="translate(4 38) rotate(-10 52 108) scale(0.82)">
        <Path
          d="M12 104a8 8 0 0 1 8-8h84a8 8 0 0 1 8 8v12a12 12 0 0 0 0 24v12a8 8 0 0 1-8 8H20a8 8 0 0 1-8-8v-12a12 12 0 0 0 0-24v-12Z"
          fill={COLORS.YELLOW}
        />
        <Path
          d="M84 104v48"
          stroke={COLORS.BLUE}
          strokeWidth={3}
          strokeLinecap="round"
          strokeDasharray="1 8"
        />
        <Path d="M62 114l-24 28" stroke={COLORS.PINK} strokeWidth={6} strokeLinecap="round" />
        <Circle cx={39} cy={118} r={6} stroke={COLORS.PINK} strokeWidth={5} />
        <Circle cx={61} cy={138} r={6} stroke={COLORS.PINK} strokeWidth={5} />
      </G>
      <Path
        d="M46 38v16M38 46h16M22 78h.01M60 16h.01"
        stroke={COLORS.PINK}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
