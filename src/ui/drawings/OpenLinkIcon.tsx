/*
 * Draws an arrow that leaves a box through its open upper right corner, in one path for LineIcon.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function OpenLinkIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M14 4.25h5.75V10M19.5 4.5l-8.25 8.25M18.25 14v3.5a2.25 2.25 0 0 1-2.25 2.25H6.5a2.25 2.25 0 0 1-2.25-2.25V8A2.25 2.25 0 0 1 6.5 5.75H10" />
    </LineIcon>
  );
}
