/*
 * Draws a blue envelope on a pale disc, with a yellow clock over its lower right corner.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** An envelope with a clock, shown if the same request was sent before. */
export function RequestReceivedIllustration(props: SvgProps) {
  // The circle of radius 17 has the colour of the backdrop and cuts a gap of 3.5 around the clock
  // of radius 13.5. It must come after the envelope and before the clock, and its colour must
  // follow that of the backdrop.
  return (
    <Svg width={96} height={96} viewBox="0 0 96 96" fill="none" {...props}>
      <Circle cx={48} cy={48} r={46} fill={COLORS.BLUE_LIGHTER} />
      <Path
        d="M22 33a7 7 0 0 1 7-7h38a7 7 0 0 1 7 7v28a7 7 0 0 1-7 7H29a7 7 0 0 1-7-7V33Z"
        fill={COLORS.BLUE}
      />
      <Path
        d="M25 32l18.8 15.2a6.7 6.7 0 0 0 8.4 0L71 32"
        stroke={COLORS.WHITE}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={71} cy={65} r={17} fill={COLORS.BLUE_LIGHTER} />
      <Circle cx={71} cy={65} r={13.5} fill={COLORS.YELLOW} />
      <Path
        d="M71 57.5V65l5 3.5"
        stroke={COLORS.BLUE}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
