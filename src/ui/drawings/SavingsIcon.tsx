/*
 * Draws a tag through DiscIcon, which receives the two-tone props.
 */
import { Circle, Path } from '@/platform/svg';
import { DiscIcon } from './parts/DiscIcon';
import type { TwoToneProps } from './parts/twoTone';

/** A price tag with a discount. */
export function SavingsIcon(props: TwoToneProps) {
  // The line of length .01 is the tag's hole and needs round caps to show as a dot. The small
  // circles of the discount sign lie 3.25 above and below its bar at y 12.
  return (
    <DiscIcon {...props}>
      <Path d="M12.6 3.25h6.15a2 2 0 0 1 2 2v6.15c0 .55-.2 1.05-.6 1.4l-7.4 7.4a2 2 0 0 1-2.8 0l-6.15-6.15a2 2 0 0 1 0-2.8l7.4-7.4c.35-.4.850-.6 1.4-.6Z" />
      <Path d="M17.25 6.75h.01" strokeWidth={2.5} />
      <Path d="M14 12H8.5" />
      <Circle cx={11.25} cy={8.75} r={0.5} />
      <Circle cx={11.25} cy={15.25} r={0.5} />
    </DiscIcon>
  );
}
