/*
 * Strokes the shared letters by themselves, with no fill and no ground. At the default size the
 * box shrinks to about 0.727, so the stroke of 8 shows about 5.8 wide.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { KIROVO_LETTERS } from './parts/letters';
import { Svg } from './parts/Svg';

export function KirovoWordmark({ width = 120, height = 32, color = COLORS.BLUE, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 163 44" {...rest}>
      <Path
        d={KIROVO_LETTERS}
        fill="none"
        stroke={color}
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
