/*
 * Draws a rising zigzag line with an arrowhead, stroked in `color`.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function RankUpIcon({ width = 17, height = 15, color = COLORS.WHITE, ...rest }: SvgProps) {
  // Y grows downwards, so the line climbs from 12.5 to 3.25, just short of the arrowhead's corner
  // at (15.75, 2.25).
  return (
    <Svg width={width} height={height} viewBox="0 0 17 15" fill="none" {...rest}>
      <Path
        d="M1.25 12.5l4.5-4.75 3.25 3 6.25-7.5M10.5 2.25h5.25V7.5"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
