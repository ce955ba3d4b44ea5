/*
 * Draws two upright bars that take their fill from the root. They span 5 to 10 and 14 to 19,
 * evenly around the centre at 12.
 */
import { Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function PauseIcon({ width = 24, height = 24, color = COLORS.BLACK, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill={color} {...rest}>
      <Rect x={5} y={3.5} width={5} height={17} rx={1.75} />
      <Rect x={14} y={3.5} width={5} height={17} rx={1.75} />
    </Svg>
  );
}
