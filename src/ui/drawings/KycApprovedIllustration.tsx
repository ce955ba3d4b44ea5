/*
 * Draws a white tick on a shield on a disc, painted in the reverse order so that the tick ends up
 * on top.
 */
import { Circle, Path } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';
import type { TwoToneProps } from './parts/twoTone';

export function KycApprovedIllustration({
  width = 95,
  height = 95,
  pathFill = COLORS.GREEN,
  circleFill = COLORS.GREEN_LIGHTER,
  ...rest
}: TwoToneProps) {
  // pathFill colours the shield and circleFill the disc. The tick stays white, so a white pathFill
  // would make it vanish.
  return (
    <Svg width={width} height={height} viewBox="0 0 95 95" fill="none" {...rest}>
      <Circle cx={47.5} cy={47.5} r={45} fill={circleFill} />
      <Path
        d="M45.5 17.6a5 5 0 0 1 4 0l19 8a5 5 0 0 1 3 4.6V47c0 15-9 25.5-22.3 30.6a5 5 0 0 1-3.5 0C32.5 72.5 23.5 62 23.5 47V30.2a5 5 0 0 1 3-4.6l19-8Z"
        fill={pathFill}
      />
      <Path
        d="M35.5 48l8.5 8.5L60 39"
        stroke={COLORS.WHITE}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
