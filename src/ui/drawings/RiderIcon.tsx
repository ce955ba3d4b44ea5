/*
 * Draws a scooter with a box in outline through LineIcon.
 */
import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function RiderIcon(props: SvgProps) {
  // The floor line runs from 9 to 16, exactly between the wheels' edges at 6.75 + 2.25 and 18.25 -
  // 2.25.
  return (
    <LineIcon {...props}>
      <Circle cx={6.75} cy={17.75} r={2.25} />
      <Circle cx={18.25} cy={17.75} r={2.25} />
      <Rect x={2.75} y={5.25} width={7.25} height={6} rx={1.5} />
      <Path d="M13.25 5.5h2.1c.45 0 .85.3.95.75l2 9.2M9 17.75h7M3 16.5c.1-2 1.5-3.25 3.6-3.25h3.9c1 0 1.6.6 1.6 1.6v2.9M17.1 9.75h1.65" />
    </LineIcon>
  );
}
