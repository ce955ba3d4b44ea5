/*
 * Draws a head and shoulders inside four corner marks, like the frame of a viewfinder, as children
 * of PhotoPlaceholder.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { PhotoPlaceholder } from './parts/PhotoPlaceholder';

/** The owner, face to the camera. */
export function OwnerPlaceholder(props: SvgProps) {
  // The marks lie between 12 and 88 across and the head is centred at 50, so the portrait stays in
  // the middle.
  return (
    <PhotoPlaceholder {...props}>
      <Path
        d="M22 18h-6a4 4 0 0 0-4 4v6M78 18h6a4 4 0 0 1 4 4v6M22 88h-6a4 4 0 0 1-4-4v-6M78 88h6a4 4 0 0 0 4-4v-6"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Circle cx={50} cy={43} r={15} fill={COLORS.BLUE_LIGHT} />
      <Path
        d="M23 82c1.5-12.5 12.5-19 27-19s25.5 6.5 27 19c.2 1.7-1 3-2.7 3H25.7c-1.7 0-2.9-1.3-2.7-3Z"
        fill={COLORS.BLUE_LIGHT}
      />
    </PhotoPlaceholder>
  );
}
