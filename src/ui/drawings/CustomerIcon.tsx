/*
 * Draws a head and shoulders on a disc. The two person shapes set no colour and inherit `fill`
 * from the Svg.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

interface Props extends SvgProps {
  /**
   * Colours the disc separately, because `fill` already colours the person.
   */
  circleFill?: string;
}

export function CustomerIcon({
  width = 64,
  height = 64,
  fill = COLORS.WHITE,
  circleFill = COLORS.PINK,
  ...rest
}: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 64 64" fill={fill} {...rest}>
      <Circle cx={32} cy={32} r={32} fill={circleFill} />
      <Circle cx={32} cy={24.5} r={10.5} />
      <Path d="M12.5 50.5c1.9-8.3 9.5-13 19.5-13s17.6 4.7 19.5 13c.3 1.3-1.4 2.7-2.9 3.6a31.9 31.9 0 0 1-33.2 0c-1.5-.9-3.2-2.3-2.9-3.6Z" />
    </Svg>
  );
}
