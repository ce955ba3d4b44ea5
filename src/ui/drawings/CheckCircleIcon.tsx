/*
 * Draws a tick on a filled disc; fill colours the disc and stroke the tick, and neither reaches
 * the root Svg.
 */
import { Circle, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';
import { Tick } from './parts/Tick';

export function CheckCircleIcon({
  width = 24,
  height = 24,
  fill = COLORS.GREEN,
  stroke = COLORS.WHITE,
  ...rest
}: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...rest}>
      <Circle cx={12} cy={12} r={11} fill={fill} />
      <Tick stroke={stroke} />
    </Svg>
  );
}
