/*
 * Paints a bottle and a packet over a full square background with a lighter band for the shelf.
 */
import { Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A bottle and a packet that are sold together, behind the play mark of their help video. */
export function ComboOffersPicture(props: SvgProps) {
  // The label has the bottle's exact width, x 6 to 27, and the cap overlaps the neck by 2 units.
  // The packet's blue line ends where its sides pinch in, at x 34 and 53.
  return (
    <Svg width={60} height={60} viewBox="0 0 60 60" fill="none" {...props}>
      <Rect width={60} height={60} fill={COLORS.BLUE} />
      <Path d="M0 50h60v10H0Z" fill={COLORS.BLUE_LIGHT} />
      <Path
        d="M12 10h9v6c0 3.5 6 5 6 11v23a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4V27c0-6 6-7.5 6-11v-6Z"
        fill={COLORS.PINK_LIGHT}
      />
      <Rect x={10.5} y={5} width={12} height={7} rx={2} fill={COLORS.WHITE} />
      <Rect x={6} y={30} width={21} height={13} fill={COLORS.WHITE} />
      <Path d="M32 12h23l-2 5 2 33a4 4 0 0 1-4 4H36a4 4 0 0 1-4-4l2-33-2-5Z" fill={COLORS.YELLOW} />
      <Path d="M34 17h19" stroke={COLORS.BLUE} strokeWidth={2} />
      <Path d="M38 48h11" stroke={COLORS.PINK} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
