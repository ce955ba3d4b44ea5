/*
 * Draws a left arrow whose shaft ends at (4.5, 12), exactly the corner of its head.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function BackArrowIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M19.5 12h-15M11 5.5 4.5 12l6.5 6.5" />
    </LineIcon>
  );
}
