/*
 * Draws a notched ribbon whose left end disappears under a disc with a speech bubble.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A message on a ribbon. There is room for a line of text from 44, 30 on. */
export function FreeSmsRibbon(props: SvgProps) {
  // The disc ends at x 42 and the ribbon's notch reaches in to x 161. Text placed on the ribbon
  // has to fit between them.
  return (
    <Svg width={172} height={62} viewBox="0 0 172 62" fill="none" {...props}>
      <Path d="M18 27h152l-9 14.5 9 14.500H18V27Z" fill={COLORS.PINK} />
      <Circle cx={22} cy={30} r={20} fill={COLORS.YELLOW} />
      <Path
        d="M14 20h16a4 4 0 0 1 4 4v9a4 4 0 0 1-4 4h-8l-6.5 5.500V37H14a4 4 0 0 1-4-4v-9a4 4 0 0 1 4-4Z"
        fill={COLORS.BLUE}
      />
      <Path
        d="M16.5 28.500h.01M22 28.500h.01M27.5 28.500h.01"
        stroke={COLORS.WHITE}
        strokeWidth={3.5}
        strokeLinecap="round"
      />
      <Path
        d="M48 12l2 6M58 8l-1 7M40 6l4 4"
        stroke={COLORS.PINK_LIGHT}
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Svg>
  );
}
