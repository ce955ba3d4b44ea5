/*
 * Draws a scooter with short speed lines behind it. The floor line runs from x 10.25 to 16.25,
 * exactly between the wheels' rims, so it depends on their radius.
 */
import { Circle, Path, Rect } from '@/platform/svg';
import { DiscIcon } from './parts/DiscIcon';
import type { TwoToneProps } from './parts/twoTone';

export function FastDeliveryIcon(props: TwoToneProps) {
  return (
    <DiscIcon {...props}>
      <Circle cx={8} cy={17.5} r={2.25} />
      <Circle cx={18.5} cy={17.5} r={2.25} />
      <Rect x={4.5} y={5.5} width={6.5} height={5.5} rx={1.25} />
      <Path d="M14 5.5h1.9c.45 0 .85.300.95.750l1.7 8.9M10.25 17.5h6M4.5 16c.2-1.7 1.5-2.75 3.4-2.75h3.4c.9 0 1.5.600 1.5 1.5v2.75M17.3 9.5h1.6M1 8h1.5M.25 11.5h2" />
    </DiscIcon>
  );
}
