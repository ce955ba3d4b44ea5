/*
 * Sets a sad ShoppingBag and a stopped StatusBadge over a shadow. The groups place both parts, and
 * the badge comes last so that it lies over the bag.
 */
import { Ellipse, G, type SvgProps } from 'react-native-svg';
import { COLORS } from '../theme';
import { ShoppingBag } from './parts/ShoppingBag';
import { StatusBadge } from './parts/StatusBadge';
import { Svg } from './parts/Svg';

export function OrderCancelledIllustration(props: SvgProps) {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160" fill="none" {...props}>
      <Ellipse cx={80} cy={147} rx={62} ry={7} fill={COLORS.BLUE_LIGHT_80} />
      <G transform="translate(28 30) scale(1.040)">
        <ShoppingBag mood="sad" />
      </G>
      <G transform="translate(126 62)">
        <StatusBadge kind="stopped" />
      </G>
    </Svg>
  );
}
