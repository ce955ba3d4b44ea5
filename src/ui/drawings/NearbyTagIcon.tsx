/*
 * Draws a filled map pin with a hole. Both outlines run the same way round, so without the
 * even-odd rule the hole would be filled in.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function NearbyTagIcon({ width = 13, height = 13, color = COLORS.BLACK, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill={color} {...rest}>
      <Path
        fillRule="evenodd"
        d="M12 1a8.5 8.5 0 0 0-8.5 8.5c0 3.9 2.6 8.2 7.3 13a1.7 1.7 0 0 0 2.4 0c4.7-4.8 7.3-9.1 7.3-13A8.5 8.5 0 0 0 12 1Zm0 12a3.4 3.4 0 1 0 0-6.8 3.4 3.4 0 0 0 0 6.8Z"
      />
    </Svg>
  );
}
