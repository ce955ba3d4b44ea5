/*
 * Strokes a left-pointing chevron through LineIcon, with its tip at (8.25, 12).
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function ChevronLeftIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M14.75 5.5 8.25 12l6.5 6.5" />
    </LineIcon>
  );
}
