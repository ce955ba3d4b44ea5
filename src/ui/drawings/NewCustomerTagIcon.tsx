/*
 * Draws a star with rounded points as one filled shape. The path inherits its fill from the root,
 * where a fill passed by the caller takes the place of color.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function NewCustomerTagIcon({ width = 11, height = 11, color = COLORS.BLACK, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill={color} {...rest}>
      <Path d="M10.7 1.9a1.45 1.45 0 0 1 2.6 0l2.55 5.15 5.7.85a1.45 1.45 0 0 1 .8 2.45l-4.1 4 .95 5.65a1.45 1.45 0 0 1-2.1 1.55L12 18.9l-5.1 2.65a1.45 1.45 0 0 1-2.1-1.55l.95-5.65-4.1-4a1.45 1.45 0 0 1 .8-2.45l5.7-.85L10.7 1.9Z" />
    </Svg>
  );
}
