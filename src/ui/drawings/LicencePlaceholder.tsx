/*
 * Draws a sheet with a cross, lines of text and a seal, as children of PhotoPlaceholder.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { PhotoPlaceholder } from './parts/PhotoPlaceholder';

/** A licence with its seal. */
export function LicencePlaceholder(props: SvgProps) {
  // The ribbon comes before the seal, which covers its upper edge. The last line of text stops at
  // x 48, short of the seal that begins at 53.5.
  return (
    <PhotoPlaceholder {...props}>
      <Path
        d="M24 18a5 5 0 0 1 5-5h42a5 5 0 0 1 5 5v64a5 5 0 0 1-5 5H29a5 5 0 0 1-5-5V18Z"
        fill={COLORS.WHITE}
      />
      <Path d="M50 21v14M43 28h14" stroke={COLORS.GREEN_DARK} strokeWidth={5} strokeLinecap="round" />
      <Path
        d="M34 45h32M34 54h32M34 63h14"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={3.5}
        strokeLinecap="round"
      />
      <Path d="M57 72l-3 14 8-4.5 8 4.5-3-14" fill={COLORS.PINK} />
      <Circle cx={62} cy={68} r={8.5} fill={COLORS.BLUE} />
    </PhotoPlaceholder>
  );
}
