import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

/** A broken chain. */
export function UnlinkIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="m11.5 6.5 1.6-1.6a4.25 4.25 0 0 1 6 6l-1.6 1.6M12.5 17.5l-1.6 1.6a4.25 4.25 0 0 1-6-6l1.6-1.6" />
      <Path d="M8 3v3M3 8h3M16 21v-3M21 16h-3" />
    </LineIcon>
  );
}
