/*
 * Draws a circular arrow through LineIcon, which receives all the props.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function RetryIcon(props: SvgProps) {
  // The arc's tail and the arrowhead meet at (19.75, 8.75).
  return (
    <LineIcon {...props}>
      <Path d="M19.75 12a7.75 7.75 0 1 1-2.3-5.5l2.3 2.25M19.75 4.25v4.5h-4.5" />
    </LineIcon>
  );
}
