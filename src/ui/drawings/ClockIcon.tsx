/*
 * Draws a clock face with both hands as one bent line through (12, 12).
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function ClockIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Circle cx={12} cy={12} r={8.75} />
      <Path d="M12 7v5l3.25 2.25" />
    </LineIcon>
  );
}
