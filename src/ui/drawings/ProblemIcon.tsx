import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A delivery that cannot go on: an exclamation mark on a disc. */
export function ProblemIcon({
  width = 36,
  height = 36,
  fill = COLORS.RED,
  stroke = COLORS.WHITE,
  ...rest
}: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 36 36" {...rest}>
      <Circle cx={18} cy={18} r={16.5} fill={fill} />
      <Path d="M18 10v9.75" stroke={stroke} strokeWidth={3.5} strokeLinecap="round" />
      <Circle cx={18} cy={25.75} r={2.15} fill={stroke} />
    </Svg>
  );
}
