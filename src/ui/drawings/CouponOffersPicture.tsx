/*
 * Paints a tilted coupon over a pink square with a pale disc, then adds two plus signs in opposite
 * corners.
 */
import { Circle, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A coupon, behind the play mark of its help video. */
export function CouponOffersPicture(props: SvgProps) {
  // The coupon is centred on (30, 30), the pivot of its rotation, so changing the angle does not
  // shift it. Round caps turn the 0.5 unit dashes into dots.
  return (
    <Svg width={60} height={60} viewBox="0 0 60 60" fill="none" {...props}>
      <Rect width={60} height={60} fill={COLORS.PINK} />
      <Circle cx={30} cy={30} r={26} fill={COLORS.PINK_LIGHT} fillOpacity={0.45} />
      <G transform="rotate(-24 30 30)">
        <Path
          d="M3 16h54a2 2 0 0 1 2 2v7a5 5 0 0 0 0 10v7a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2v-7a5 5 0 0 0 0-10v-7a2 2 0 0 1 2-2Z"
          fill={COLORS.YELLOW}
        />
        <Path
          d="M12.5 19v22M47.5 19v22"
          stroke={COLORS.PINK}
          strokeWidth={2}
          strokeLinecap="round"
          strokeDasharray="0.5 4.5"
        />
      </G>
      <Path
        d="M11 8v7M7.5 11.5h7M49 45v7M45.5 48.5h7"
        stroke={COLORS.WHITE}
        strokeWidth={2.5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
