/*
 * Outlines two overlapping sheets. The back one is an open path that stops at the front sheet's
 * edges.
 */
import { Path, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function CopyIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Rect x={8.5} y={8.5} width={11.75} height={11.75} rx={2.5} />
      <Path d="M15.5 8.5V6.25a2.5 2.5 0 0 0-2.5-2.5H6.25a2.5 2.5 0 0 0-2.5 2.5V13a2.5 2.5 0 0 0 2.5 2.5H8.5" />
    </LineIcon>
  );
}
