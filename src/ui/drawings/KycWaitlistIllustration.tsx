/*
 * Paints a disc, then the glass with its two bars, then the sand inside it. circleFill goes to the
 * disc; pathFill colours both the outline and the sand.
 */
import { Circle, Path } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';
import type { TwoToneProps } from './parts/twoTone';

/** An hourglass before a disc. */
export function KycWaitlistIllustration({
  width = 95,
  height = 95,
  pathFill = COLORS.BLUE,
  circleFill = COLORS.YELLOW,
  ...rest
}: TwoToneProps) {
  // The two bulbs are open paths, but a fill closes them by itself, so they turn white up to the
  // bars. The sand has to come after that white, or it would be covered.
  return (
    <Svg width={width} height={height} viewBox="0 0 95 95" fill="none" {...rest}>
      <Circle cx={47.5} cy={47.5} r={45} fill={circleFill} />
      <Path
        d="M29 20.5h37M29 74.5h37M33.5 21v10c0 5 2.4 9.7 6.5 12.5l7.5 5 7.5-5c4.1-2.8 6.5-7.5 6.5-12.5V21M33.5 74V64c0-5 2.4-9.7 6.5-12.5l7.5-5 7.5 5C59.1 54.3 61.5 59 61.5 64v10"
        fill={COLORS.WHITE}
        stroke={pathFill}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M39 72c.6-5.5 4-9.5 8.5-9.5S55.4 66.5 56 72H39ZM39.5 33h16c-.8 2.5-2.4 4.7-4.6 6.2l-3.4 2.3-3.4-2.3A11.4 11.4 0 0 1 39.5 33Z"
        fill={pathFill}
      />
    </Svg>
  );
}
