/*
 * Draws a wall with window and door under an awning, as the content of PhotoPlaceholder.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { PhotoPlaceholder } from './parts/PhotoPlaceholder';

/** The front of a shop. */
export function ShopOutsidePlaceholder(props: SvgProps) {
  // The awning comes after the wall and hides its upper edge. Its five flaps are 14.8 wide each
  // and fill the 74 units from 87 back to 13. The door ends at y 86, on the ground line.
  return (
    <PhotoPlaceholder {...props}>
      <Path d="M20 46h60v40H20z" fill={COLORS.BLUE_LIGHT} fillOpacity={0.45} />
      <Path d="M27 56h22v16H27zM57 56h16v30H57z" fill={COLORS.WHITE} />
      <Path d="M10 86h80" stroke={COLORS.BLUE} strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M24 18h52a4 4 0 0 1 3.8 2.7L87 42a7.4 7.4 0 0 1-14.8 1.5 7.4 7.4 0 0 1-14.8 0 7.4 7.4 0 0 1-14.8 0 7.4 7.4 0 0 1-14.8 0A7.4 7.4 0 0 1 13 42l7.2-21.3A4 4 0 0 1 24 18Z"
        fill={COLORS.BLUE}
      />
      <Path d="M33 27h34" stroke={COLORS.YELLOW} strokeWidth={4} strokeLinecap="round" />
    </PhotoPlaceholder>
  );
}
