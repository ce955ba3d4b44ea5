/*
 * Draws a calendar sheet with two rings across its top edge; the two day marks are near-zero lines
 * with a heavier stroke.
 */
import { Path, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function CalendarIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Rect x={3.75} y={5.25} width={16.5} height={15} rx={2.5} />
      <Path d="M3.75 10h16.5M8 3.25v3.5M16 3.25v3.5" />
      <Path d="M8.25 14.75h.01M12 14.75h.01" strokeWidth={2.25} />
    </LineIcon>
  );
}
