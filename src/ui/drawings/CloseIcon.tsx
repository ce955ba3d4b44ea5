/*
 * Strokes two diagonals that cross at (12, 12), passed as children to LineIcon.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function CloseIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M6 6l12 12M18 6 6 18" />
    </LineIcon>
  );
}
