/*
 * Paints a filled disc and strokes a cross over it. The two colours are taken out of the props, so
 * `fill` reaches the disc and `stroke` the cross.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A cross on a disc. */
export function CloseCircleIcon({
  width = 36,
  height = 36,
  fill = COLORS.GREY,
  stroke = COLORS.WHITE,
  ...rest
}: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...rest}>
      <Circle cx={12} cy={12} r={11} fill={fill} />
      <Path d="M8 8l8 8M16 8l-8 8" fill="none" stroke={stroke} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
