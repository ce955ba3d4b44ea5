/*
 * Draws a lens with a face in it and a handle, over a pale cloud of the same color at an opacity
 * of 0.16.
 */
import { Circle, G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A magnifying glass that looks around, in one colour. */
export function NoResultsIllustration({ width = 120, height = 120, color = COLORS.GREY, ...rest }: SvgProps) {
  // The short line from 78.5 by 75.5 joins the rim of the lens to the handle. The eyes are strokes
  // 0.01 long, which round caps and a width of 8 turn into dots.
  return (
    <Svg width={width} height={height} viewBox="0 0 120 120" fill="none" {...rest}>
      <Path
        d="M14 80c-10-22 6-48 32-44 12-22 46-18 50 8 18 8 16 34-2 42-22 10-70 14-80-6Z"
        fill={color}
        fillOpacity={0.16}
      />
      <G stroke={color} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
        <Circle cx={55} cy={52} r={32} fill={COLORS.WHITE} />
        <Path d="M78.5 75.5l5 5" />
        <Path d="M81.6 82.4a4.5 4.5 0 0 1 6.4-6.4L105 93a6.2 6.2 0 0 1-8.8 8.8L81.6 82.4Z" fill={color} />
        <Path d="M46 66c5-4.5 13-4.5 18 0" />
        <Path d="M44 47h.01M66 47h.01" strokeWidth={8} />
        <Path d="M38 37l8-3M72 37l-8-3" strokeWidth={3} />
      </G>
    </Svg>
  );
}
