import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

/** A light bulb. */
export function TipIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M9 16.5c0-2.25-3-3.25-3-7.25a6 6 0 0 1 12 0c0 4-3 5-3 7.25H9ZM9.75 19.75h4.5M10 9.5l2 2 2-2M12 11.5v5" />
    </LineIcon>
  );
}
