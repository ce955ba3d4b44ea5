import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function VerificationCallIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M8.35 6.1c-.3-.6-.95-.95-1.6-.8l-1.4.3c-.85.2-1.45.95-1.4 1.8.4 7.05 5.95 12.6 13 13 .85.05 1.6-.55 1.8-1.4l.3-1.4c.15-.65-.2-1.3-.8-1.6l-2.6-1.25c-.6-.3-1.3-.1-1.7.4l-.8 1a10 10 0 0 1-5.2-5.2l1-.8c.5-.4.7-1.1.4-1.7l-1-2.35ZM13.5 6.25l2.5 2.5 4.75-5" />
    </LineIcon>
  );
}
