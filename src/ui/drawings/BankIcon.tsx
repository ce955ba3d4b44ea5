/*
 * Draws a bank front in blue lines over a yellow disc, which is painted first so that the columns
 * stay visible. The columns mirror each other around x 20, at distances of 3.15 and 9.5.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function BankIcon(props: SvgProps) {
  return (
    <Svg width={40} height={40} viewBox="0 0 40 40" fill="none" {...props}>
      <Circle cx={20} cy={20} r={9} fill={COLORS.YELLOW} />
      <Path
        d="M18.65 6.85a2.75 2.75 0 0 1 2.7 0l11.5 6.5c1.6.9.95 3.4-.9 3.4H8.05c-1.85 0-2.5-2.5-.9-3.4l11.5-6.5ZM10.5 17v11M16.85 17v11M23.15 17v11M29.5 17v11M8.5 28.25h23M6.5 32.75h27"
        stroke={COLORS.BLUE}
        strokeWidth={2.25}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={20} cy={12.25} r={1.6} fill={COLORS.BLUE} />
    </Svg>
  );
}
