/*
 * Draws a megaphone on a yellow square that fills the 60 grid to its edges. The props are spread
 * last, so a caller's size replaces 60 by 60 and the viewBox scales the drawing.
 */
import { G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A megaphone, behind the play mark of its help video. */
export function PromoteShopPicture(props: SvgProps) {
  // Only the megaphone turns, 18 degrees anticlockwise about the centre (30, 30); the sound lines
  // at the right keep fixed places.
  return (
    <Svg width={60} height={60} viewBox="0 0 60 60" fill="none" {...props}>
      <Rect width={60} height={60} fill={COLORS.YELLOW} />
      <G transform="rotate(-18 30 30)">
        <Path d="M12 36h9l3 13a3 3 0 0 1-3 3.500h-2.500a3 3 0 0 1-3-2.500L12 36Z" fill={COLORS.BLUE_LIGHT} />
        <Path
          d="M18 20h5l17-10.500c2-1.200 4 .200 4 2.500v34c0 2.300-2 3.700-4 2.500L23 38h-5V20Z"
          fill={COLORS.BLUE}
        />
        <Path d="M10 19h11v20H10a5 5 0 0 1-5-5V24a5 5 0 0 1 5-5Z" fill={COLORS.PINK} />
        <Rect x={42} y={7} width={6} height={44} rx={3} fill={COLORS.BLUE_LIGHT} />
      </G>
      <Path d="M51 12l4-4M54 22h4M52 31l4 2" stroke={COLORS.PINK} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
