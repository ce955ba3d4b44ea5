/*
 * Draws a closed padlock with LineIcon; the shackle ends at y 10.25, right on the body's edge.
 */
import { Path, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function LockIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Rect x={4.75} y={10.25} width={14.5} height={10} rx={2.5} />
      <Path d="M8 10.25V7.75a4 4 0 0 1 8 0v2.5M12 14v2.5" />
    </LineIcon>
  );
}
