/*
 * Strokes a downward chevron through LineIcon, with its tip at (12, 15.75).
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function ChevronDownIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M5.5 9.25l6.5 6.5 6.5-6.5" />
    </LineIcon>
  );
}
