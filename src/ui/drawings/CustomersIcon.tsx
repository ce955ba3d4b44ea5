/*
 * Draws one person in front of two smaller ones, on a canvas wider than it is high. The shapes
 * take their fill from `color`; a `fill` passed by the caller ends up in `rest` and replaces it.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function CustomersIcon({ width = 24, height = 14, color = COLORS.WHITE, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 14" fill={color} {...rest}>
      <Circle cx={12} cy={3.4} r={3.1} />
      <Path d="M6.25 12.9c0-3.1 2.55-5.1 5.75-5.1s5.75 2 5.75 5.1c0 .45-.35.8-.8.8h-9.9a.8.8 0 0 1-.8-.8Z" />
      <Circle cx={4.6} cy={4.9} r={2.3} />
      <Path d="M5.9 8.4A6.3 6.3 0 0 0 4.7 12H1a.75.75 0 0 1-.75-.75C.25 9.2 2.1 8 4.5 8c.5 0 .95.15 1.4.4Z" />
      <Circle cx={19.4} cy={4.9} r={2.3} />
      <Path d="M18.1 8.4a6.3 6.3 0 0 1 1.2 3.6H23c.4 0 .75-.35.75-.75 0-2.05-1.85-3.25-4.25-3.25-.5 0-.95.15-1.4.4Z" />
    </Svg>
  );
}
