/*
 * Draws a telephone handset as one closed outline, so it scales as a single shape, and passes the
 * caller's props on to LineIcon.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function CallIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M8.35 4.1c-.3-.6-.95-.95-1.6-.8l-1.6.35c-.85.2-1.45.95-1.4 1.8.45 7.8 7 14.35 14.8 14.8.85.05 1.6-.55 1.8-1.4l.35-1.6c.15-.65-.2-1.3-.8-1.6l-2.9-1.4c-.6-.3-1.3-.1-1.7.4l-.95 1.2a11.6 11.6 0 0 1-6.2-6.2l1.2-.95c.5-.4.7-1.1.4-1.7L8.35 4.1Z" />
    </LineIcon>
  );
}
