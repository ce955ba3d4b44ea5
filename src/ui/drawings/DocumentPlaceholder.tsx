/*
 * Draws an identity card with a portrait and three text lines inside PhotoPlaceholder.
 */
import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { PhotoPlaceholder } from './parts/PhotoPlaceholder';

/** An identity card. */
export function DocumentPlaceholder(props: SvgProps) {
  // The blue band repeats the card's corner radius of 6. With another radius, its top corners
  // would no longer follow the card's.
  return (
    <PhotoPlaceholder {...props}>
      <Rect x={12} y={27} width={76} height={48} rx={6} fill={COLORS.WHITE} />
      <Path d="M12 33a6 6 0 0 1 6-6h64a6 6 0 0 1 6 6v4H12v-4Z" fill={COLORS.BLUE} />
      <Circle cx={30} cy={49} r={6} fill={COLORS.BLUE_LIGHT} />
      <Path d="M20 67c.5-6 4.5-9 10-9s9.5 3 10 9H20Z" fill={COLORS.BLUE_LIGHT} />
      <Path
        d="M49 47h30M49 56h30M49 65h18"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={3.5}
        strokeLinecap="round"
      />
    </PhotoPlaceholder>
  );
}
