/*
 * Draws a graduation cap in outline through LineIcon.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function TrainingIcon(props: SvgProps) {
  // The three subpaths are the flat top, the part below it and the tassel.
  return (
    <LineIcon {...props}>
      <Path d="M11.2 5.05 3 8.95c-.5.25-.5.95 0 1.2l8.2 3.9c.5.25 1.1.25 1.6 0l8.2-3.9c.5-.25.5-.95 0-1.2l-8.2-3.9a1.9 1.9 0 0 0-1.6 0ZM6.25 11.9v4c0 1.5 2.6 2.85 5.75 2.85s5.75-1.35 5.75-2.85v-4M21.25 9.6v5.15" />
    </LineIcon>
  );
}
