/*
 * Draws a framed landscape with a sun and hills, in one color set on the root.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** Shown in place of a missing picture. */
export function PictureIcon({ width = 80, height = 80, color = COLORS.GREY_LIGHT, ...rest }: SvgProps) {
  // The even-odd rule makes the inner outline an opening, which leaves a frame 6 wide. Sun and
  // hills are shapes of their own, so they stay filled inside it.
  return (
    <Svg width={width} height={height} viewBox="0 0 80 80" fill={color} {...rest}>
      <Path
        fillRule="evenodd"
        d="M16 12h48a10 10 0 0 1 10 10v36a10 10 0 0 1-10 10H16A10 10 0 0 1 6 58V22a10 10 0 0 1 10-10Zm0 6a4 4 0 0 0-4 4v36a4 4 0 0 0 4 4h48a4 4 0 0 0 4-4V22a4 4 0 0 0-4-4H16Z"
      />
      <Circle cx={27} cy={31} r={6} />
      <Path d="M17.5 54.5l11.6-12a4 4 0 0 1 5.6-.15l5 4.65 9.7-10.9a4 4 0 0 1 5.9-.1L63 43.6V57H18.6a1.5 1.5 0 0 1-1.1-2.5Z" />
    </Svg>
  );
}
