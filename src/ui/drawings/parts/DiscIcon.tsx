import { Circle, G } from '@/platform/svg';
import { COLORS } from '../../theme';
import { Svg } from './Svg';
import type { TwoToneProps } from './twoTone';

/** The base of the icons for a shop's strengths: a line drawing on a 24 grid in the middle of a disc. */
export function DiscIcon({
  width = 48,
  height = 48,
  pathFill = COLORS.BLUE,
  circleFill = COLORS.BLUE_LIGHTER,
  children,
  ...rest
}: TwoToneProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 48 48" fill="none" {...rest}>
      <Circle cx={24} cy={24} r={24} fill={circleFill} />
      <G
        transform="translate(8.4 8.4) scale(1.3)"
        stroke={pathFill}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {children}
      </G>
    </Svg>
  );
}
