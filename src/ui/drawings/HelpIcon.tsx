/*
 * Outlines a headset: a band between two ear pads, and a microphone arm that curves in from the
 * right.
 */
import { Path, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function HelpIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M4.5 12.5v-1a7.5 7.5 0 0 1 15 0v1" />
      <Rect x={3.25} y={12.5} width={4} height={5.5} rx={1.75} />
      <Rect x={16.75} y={12.5} width={4} height={5.5} rx={1.75} />
      <Path d="M18.9 18a3 3 0 0 1-3 2.75h-2.65" />
    </LineIcon>
  );
}
