/*
 * Draws pale rays from the centre of a square, then scatters pink dashes, blue squiggles and
 * yellow tiles near the edges. The confetti leaves the middle free, and no ground is painted
 * behind the rays.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/**
 * Sixteen triangles share the tip (250, 250). The first ends at x 608 between y 215 and 285, which
 * opens about 11 degrees, half of the 22.5 degree step, so rays and gaps look equally wide. The
 * outer points lie about 360 from the centre, beyond the corners at about 354, so a ray's blunt
 * end stays outside the picture.
 */
const RAYS =
  'M250 250L608 215 608 285ZM250 250L594 355 567 420ZM250 250L528 478 478 528ZM250 250L420 567 355 594ZM250 250L285 608 215 608ZM250 250L145 594 80 567ZM250 250L22 528 -28 478ZM250 250L-67 420 -94 355ZM250 250L-108 285 -108 215ZM250 250L-94 145 -67 80ZM250 250L-28 22 22 -28ZM250 250L80 -67 145 -94ZM250 250L215 -108 285 -108ZM250 250L355 -94 420 -67ZM250 250L478 -28 528 22ZM250 250L567 80 594 145Z';

/** Rays and confetti around the middle, for a picture with good news that leaves the app. */
export function CelebrationIllustration({ width = 500, height = 500, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 500 500" fill="none" {...rest}>
      <Path d={RAYS} fill={COLORS.PINK_LIGHTER} />
      <Path
        d="M96 92l12 8M176 82l-6 12M322 96l12-7M404 84l5 13M88 404l12-8M160 412l8 10M336 406l-9 11M398 398l13 6M40 180l12 6M452 176l-11 8M44 322l11-7M448 330l12 4"
        stroke={COLORS.PINK}
        strokeWidth={7}
        strokeLinecap="round"
      />
      <Path
        d="M126 110c7-9 13 5 20-3M232 84c7-9 13 5 20-3M366 106c7-9 13 5 20-3M112 388c7-9 13 5 20-3M256 414c7-9 13 5 20-3M372 414c7-9 13 5 20-3M26 248c7-9 13 5 20-3M456 254c7-9 13 5 20-3"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M200 92l12 5-5 12-12-5ZM288 78l12 5-5 12-12-5ZM424 116l12 5-5 12-12-5ZM78 122l12 5-5 12-12-5ZM204 402l12 5-5 12-12-5ZM304 396l12 5-5 12-12-5ZM420 370l12 5-5 12-12-5ZM78 364l12 5-5 12-12-5Z"
        fill={COLORS.YELLOW}
      />
    </Svg>
  );
}
