/*
 * Strokes an arrow that points down into an open tray, all in one path.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function DownloadIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M12 3.75v11.5M7.25 10.75 12 15.5l4.75-4.75M4.25 16.25v1.5a2.5 2.5 0 0 0 2.5 2.5h10.5a2.5 2.5 0 0 0 2.5-2.5v-1.5" />
    </LineIcon>
  );
}
