/*
 * Draws a magnifying glass through LineIcon.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function SearchIcon(props: SvgProps) {
  // The handle starts at (15.5, 15.5), just past the lens edge at about 15.35.
  return (
    <LineIcon {...props}>
      <Circle cx={10.75} cy={10.75} r={6.5} />
      <Path d="M15.5 15.5l4.75 4.75" />
    </LineIcon>
  );
}
