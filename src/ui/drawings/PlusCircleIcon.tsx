/*
 * Draws a plus on a disc that fills the box to its edges, as its radius of 8 is half of 16. fill
 * colours the disc, stroke the plus.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function PlusCircleIcon({
  width = 16,
  height = 16,
  fill = COLORS.BLUE,
  stroke = COLORS.WHITE,
  ...rest
}: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 16 16" {...rest}>
      <Circle cx={8} cy={8} r={8} fill={fill} />
      <Path d="M8 4.5v7M4.5 8h7" stroke={stroke} strokeWidth={1.75} strokeLinecap="round" />
    </Svg>
  );
}
