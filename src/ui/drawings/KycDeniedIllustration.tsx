/*
 * Draws a cross on a disc.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function KycDeniedIllustration({
  width = 75,
  height = 75,
  fill = COLORS.RED,
  stroke = COLORS.WHITE,
  ...rest
}: SvgProps) {
  // fill and stroke are taken out of the props to colour the disc and the cross; the root itself
  // gets no fill unless told otherwise.
  return (
    <Svg width={width} height={height} viewBox="0 0 75 75" fill="none" {...rest}>
      <Circle cx={37.5} cy={37.5} r={36} fill={fill} />
      <Path d="M26 26l23 23M49 26 26 49" stroke={stroke} strokeWidth={6} strokeLinecap="round" />
    </Svg>
  );
}
