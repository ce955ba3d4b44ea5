/*
 * Draws a speech bubble with its tail in one outline, plus three dots made from near-zero lines
 * with a thicker stroke.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function ChatIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M12 4.25c4.95 0 8.75 3.2 8.75 7.35S16.95 18.95 12 18.95c-1.1 0-2.15-.15-3.1-.45l-3.35 1.7c-.4.2-.85-.15-.75-.6l.6-2.95a6.9 6.9 0 0 1-2.15-5.05c0-4.15 3.8-7.35 8.75-7.35Z" />
      <Path d="M8.25 11.6h.01M12 11.6h.01M15.75 11.6h.01" strokeWidth={2.25} />
    </LineIcon>
  );
}
