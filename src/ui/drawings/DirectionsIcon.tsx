import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

/** Used for directions to an address and for tracking a rider. */
export function DirectionsIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M20.1 5.25 14.4 19.3c-.45 1.1-2.05 1-2.35-.15l-1.2-4.65a.9.9 0 0 0-.65-.65l-4.65-1.2c-1.15-.3-1.25-1.9-.15-2.35L19.45 4.6c.4-.15.8.25.65.65Z" />
    </LineIcon>
  );
}
