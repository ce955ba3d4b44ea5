/*
 * Draws a 32-unit account picture from two circles and a shoulder arc. Size and both colours fall
 * back to defaults when undefined, and the remaining props come last, so they can replace the
 * stroke width.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function AccountIcon({
  width = 32,
  height = 32,
  fill = COLORS.WHITE,
  stroke = COLORS.BLUE,
  ...rest
}: SvgProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 32 32"
      fill={fill}
      stroke={stroke}
      strokeWidth={2}
      {...rest}
    >
      <Circle cx={16} cy={16} r={14} />
      <Circle cx={16} cy={12.75} r={4.5} />
      <Path d="M7.6 26.9c.85-4.1 4.15-6.9 8.4-6.9s7.55 2.8 8.4 6.9" strokeLinecap="round" />
    </Svg>
  );
}
