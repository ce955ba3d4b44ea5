/*
 * Draws three stages from left to right, a phone, a bag and a rider, with an arrow between each
 * pair. Bag, rider and badge are shared parts, shrunk and moved into place by groups.
 */
import { G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { RiderOnScooter } from './parts/RiderOnScooter';
import { ShoppingBag } from './parts/ShoppingBag';
import { StatusBadge } from './parts/StatusBadge';
import { Svg } from './parts/Svg';

/** The way of an order: on the phone, into the bag, out with the rider. */
export function TestOrderIllustration(props: SvgProps) {
  // Each part has its own scale, as the bag 0.67 and the rider 0.54, so a change inside a shared
  // part also shows here. Both arrows are one path, the second 99 units right of the first. The
  // badge's origin is set at x 29, the middle of the phone.
  return (
    <Svg width={246} height={82} viewBox="0 0 246 82" fill="none" {...props}>
      <Rect x={8} y={4} width={42} height={74} rx={7} fill={COLORS.BLUE} />
      <Rect x={12} y={10} width={34} height={58} rx={3} fill={COLORS.WHITE} />
      <Path d="M18 19h14M18 28h20" stroke={COLORS.BLUE_LIGHT} strokeWidth={4} strokeLinecap="round" />
      <G transform="translate(29 49) scale(0.55)">
        <StatusBadge kind="done" />
      </G>
      <Path
        d="M60 43h12M67 37l6 6-6 6M159 43h12M166 37l6 6-6 6"
        stroke={COLORS.PINK}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(83 3) scale(0.67)">
        <ShoppingBag mood="happy" />
      </G>
      <G transform="translate(170 -2) scale(0.54)">
        <RiderOnScooter />
      </G>
    </Svg>
  );
}
