/*
 * Strokes an upward chevron through LineIcon, with its tip at (12, 8.25).
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function ChevronUpIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M5.5 14.75l6.5-6.5 6.5 6.5" />
    </LineIcon>
  );
}
