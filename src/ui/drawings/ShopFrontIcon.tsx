/*
 * Draws a roof, an awning and a wall as separate pieces that inherit one fill, `color`, from the
 * Svg.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A filled shop in one colour, to lay over a picture. */
export function ShopFrontIcon({ width = 43, height = 43, color = COLORS.WHITE, ...rest }: SvgProps) {
  // Even-odd filling cuts the window and door out of the wall, so what lies behind shows through.
  // Gaps of 1.2 part the four flaps of the awning, as between 11.6 and 12.8.
  return (
    <Svg width={width} height={height} viewBox="0 0 43 43" fill={color} {...rest}>
      <Path d="M9.6 4h23.8a3 3 0 0 1 2.8 1.9l3.6 9.1H3.2l3.6-9.1A3 3 0 0 1 9.6 4ZM3 17h8.6v1.8a4.3 4.3 0 0 1-8.6 0V17ZM12.8 17h8.1v1.8a4.05 4.3 0 0 1-8.1 0V17ZM22.1 17h8.1v1.8a4.05 4.3 0 0 1-8.1 0V17ZM31.4 17H40v1.8a4.3 4.3 0 0 1-8.6 0V17Z" />
      <Path
        fillRule="evenodd"
        d="M6 25.1c2.7.600 5 .1 6.2-1.5 2.3 2.3 6.5 2.3 9.3 0 2.8 2.3 7 2.3 9.3 0 1.2 1.6 3.5 2.1 6.2 1.5V36a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3V25.1ZM11 29.5v5.5h9.5v-5.5H11ZM25 39h7v-8a1.5 1.5 0 0 0-1.5-1.5h-4A1.5 1.5 0 0 0 25 31v8Z"
      />
    </Svg>
  );
}
