/*
 * Layers a disc, a screen and a play mark. The mark reuses the disc's `fill`, so it looks like a
 * hole in the screen and stays that way when a caller changes the colours.
 */
import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A disc in `fill` with a video screen in `color`. */
export function HelpVideoIcon({
  width = 32,
  height = 32,
  fill = COLORS.WHITE,
  color = COLORS.BLUE,
  ...rest
}: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 32 32" {...rest}>
      <Circle cx={16} cy={16} r={15} fill={fill} />
      <Rect x={7} y={9.25} width={18} height={13.5} rx={3.75} fill={color} />
      <Path
        d="M14 13.35v5.3c0 .6.65.95 1.15.65l4.25-2.65c.5-.3.5-1 0-1.3l-4.25-2.65c-.5-.3-1.15.05-1.15.65Z"
        fill={fill}
      />
    </Svg>
  );
}
