/*
 * Draws a bubble with three stars and a mouth turned down, over a pale cloud. The same color is
 * used throughout, apart from the white inside the bubble.
 */
import { G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** An empty speech bubble with stars nobody has given yet, in one colour. */
export function NoReviewsIllustration({ width = 120, height = 120, color = COLORS.GREY, ...rest }: SvgProps) {
  // The stars sit in a group of their own, because the stroke of the first group would thicken
  // them by 2 on their outer side. They are one outline repeated at x 40, 60 and 80, so a change
  // of shape has to be made three times.
  return (
    <Svg width={width} height={height} viewBox="0 0 120 120" fill="none" {...rest}>
      <Path
        d="M14 80c-10-22 6-48 32-44 12-22 46-18 50 8 18 8 16 34-2 42-22 10-70 14-80-6Z"
        fill={color}
        fillOpacity={0.16}
      />
      <G stroke={color} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
        <Path
          d="M30 26h60a10 10 0 0 1 10 10v36a10 10 0 0 1-10 10H56L40 97V82H30a10 10 0 0 1-10-10V36a10 10 0 0 1 10-10Z"
          fill={COLORS.WHITE}
        />
        <Path d="M50 69c5-5 15-5 20 0" />
      </G>
      <G fill={color}>
        <Path d="M40 42l2.6 5.5 6 .8-4.4 4.2 1.1 6-5.3-2.9-5.3 2.9 1.1-6-4.4-4.2 6-.8Z" />
        <Path d="M60 42l2.6 5.5 6 .8-4.4 4.2 1.1 6-5.3-2.9-5.3 2.9 1.1-6-4.4-4.2 6-.8Z" />
        <Path d="M80 42l2.6 5.5 6 .8-4.4 4.2 1.1 6-5.3-2.9-5.3 2.9 1.1-6-4.4-4.2 6-.8Z" />
      </G>
    </Svg>
  );
}
