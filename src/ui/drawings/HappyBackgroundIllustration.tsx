/*
 * Paints a ring of rays first and then strokes and fills confetti over them. The canvas has no
 * background of its own.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/**
 * Twelve triangles from (152, 148), one every 30 degrees and 15 degrees wide, so gaps and rays are
 * equal. They are 230 units long, more than the 218 to the farthest corner, so their outer ends
 * stay out of sight.
 */
const RAYS =
  'M152 148L152 -82 211 -74ZM152 148L267 -51 314 -15ZM152 148L351 33 374 88ZM152 148L382 148 374 207ZM152 148L351 263 315 310ZM152 148L267 347 212 370ZM152 148L152 378 93 370ZM152 148L37 347 -10 311ZM152 148L-47 263 -70 208ZM152 148L-78 148 -70 89ZM152 148L-47 33 -11 -14ZM152 148L37 -51 92 -74Z';

/** Rays and confetti to lay behind a picture with good news. */
export function HappyBackgroundIllustration(props: SvgProps) {
  return (
    <Svg width={304} height={304} viewBox="0 0 304 304" fill="none" {...props}>
      <Path d={RAYS} fill={COLORS.BLUE_LIGHTER} />
      <Path
        d="M48 92l9 6M262 104l-6 9M60 206l3-10M246 196l9 5"
        stroke={COLORS.PINK}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path
        d="M40 122c5-6 9 4 14-2M252 150c4-7 9 3 14-4M74 78c5-5 8 4 13-1"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M36 180l9 4-4 9-9-4 4-9ZM268 168l9-3 3 9-9 3-3-9ZM226 72l8 5-5 8-8-5 5-8ZM72 226l8-4 4 8-8 4-4-8Z"
        fill={COLORS.YELLOW}
      />
    </Svg>
  );
}
