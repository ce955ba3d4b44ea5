/*
 * Draws a map pin with LineIcon: a drop with its tip down and a ring inside.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function LocationIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M12 21.25c4.65-4.2 7-7.75 7-10.85a7 7 0 1 0-14 0c0 3.1 2.35 6.65 7 10.85Z" />
      <Circle cx={12} cy={10.25} r={2.5} />
    </LineIcon>
  );
}
