/*
 * Draws a filled triangle with rounded corners. It reaches from x 6 to about 20, a little right of
 * centre, because its weight lies on the left.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function PlayIcon({ width = 24, height = 24, color = COLORS.BLACK, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill={color} {...rest}>
      <Path d="M6 5.2v13.6c0 1.15 1.25 1.9 2.25 1.3l11-6.8c.95-.6.95-2 0-2.6l-11-6.8C7.25 3.3 6 4.05 6 5.2Z" />
    </Svg>
  );
}
