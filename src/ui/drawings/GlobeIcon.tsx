/*
 * Draws a globe. The horizontal lines end on the circle, as its half-width 3 units off centre is
 * about 8.5.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function GlobeIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Circle cx={12} cy={12} r={9} />
      <Path d="M3.5 9h17M3.5 15h17M12 3c-2.6 2.4-4 5.5-4 9s1.4 6.6 4 9c2.6-2.4 4-5.5 4-9s-1.4-6.6-4-9Z" />
    </LineIcon>
  );
}
