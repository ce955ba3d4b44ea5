/*
 * Draws a falling zigzag line with an arrowhead, stroked in `color`.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/**
 * A `stroke` prop would reach only the Svg, since the path sets its own from `color`.
 */
export function RankDownIcon({ width = 15, height = 15, color = COLORS.WHITE, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 15 15" fill="none" {...rest}>
      <Path
        d="M1.25 2.75l4 4.5 2.75-2.5 5.25 7M8.5 12.75h5.25V7.5"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
