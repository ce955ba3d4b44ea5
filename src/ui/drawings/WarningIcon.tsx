import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function WarningIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M10.35 4.85 3.2 17.25a1.9 1.9 0 0 0 1.65 2.85h14.3a1.9 1.9 0 0 0 1.65-2.85L13.65 4.85a1.9 1.9 0 0 0-3.3 0ZM12 9.5v4" />
      <Path d="M12 16.75h.01" strokeWidth={2.25} />
    </LineIcon>
  );
}
