/*
 * Sets a happy ShoppingBag and a done StatusBadge over a shadow, with bursts and confetti around
 * them.
 */
import { Ellipse, G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { ShoppingBag } from './parts/ShoppingBag';
import { StatusBadge } from './parts/StatusBadge';
import { Svg } from './parts/Svg';

/**
 * Shadow, bag and badge stand exactly where OrderCancelledIllustration has them, so moving one
 * here means moving it there too if the two are to match.
 */
export function OrderPlacedIllustration(props: SvgProps) {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160" fill="none" {...props}>
      <Ellipse cx={80} cy={147} rx={62} ry={7} fill={COLORS.BLUE_LIGHT_80} />
      <G transform="translate(28 30) scale(1.040)">
        <ShoppingBag mood="happy" />
      </G>
      <G transform="translate(126 62)">
        <StatusBadge kind="done" />
      </G>
      <Path
        d="M24 48l-9-6M42 26l-4-11M118 26l5-10"
        stroke={COLORS.PINK}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path d="M12 84l8 3-3 8-8-3 3-8ZM142 24l7 4-4 7-7-4 4-7ZM80 6l7 3-3 7-7-3 3-7Z" fill={COLORS.YELLOW} />
    </Svg>
  );
}
