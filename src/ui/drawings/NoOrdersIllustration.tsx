/*
 * Draws the bag over a soft cloud. One color serves for both: the cloud fills with it at an
 * opacity of 0.16, the lines use it in full.
 */
import { G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A shopping bag asleep, in one colour. */
export function NoOrdersIllustration({ width = 120, height = 120, color = COLORS.GREY, ...rest }: SvgProps) {
  // The group hands its stroke down to the paths in it. The white fill of the bag hides the cloud
  // behind it, and the two letters z thin the line to 3.
  return (
    <Svg width={width} height={height} viewBox="0 0 120 120" fill="none" {...rest}>
      <Path
        d="M16 76c-9-22 8-46 32-42C62 14 96 22 98 48c16 10 14 34-4 40-22 10-68 12-78-12Z"
        fill={color}
        fillOpacity={0.16}
      />
      <G stroke={color} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
        <Path
          d="M32.5 46h55a5 5 0 0 1 5 4.6l3.7 50a6 6 0 0 1-6 6.4H29.8a6 6 0 0 1-6-6.4l3.7-50a5 5 0 0 1 5-4.6Z"
          fill={COLORS.WHITE}
        />
        <Path d="M45 56V42a15 15 0 0 1 30 0v14M41 74c2.5 3.5 8 3.5 10.5 0M68.5 74c2.5 3.5 8 3.5 10.5 0M54.5 88c3.5 3 7.5 3 11 0" />
        <Path d="M92 14h11L92 27h11M80 8h6l-6 7h6" strokeWidth={3} />
      </G>
    </Svg>
  );
}
