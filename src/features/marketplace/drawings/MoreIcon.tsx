import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

export function MoreIcon(props: SvgProps) {
  return (
    <LineIcon {...props} strokeWidth={3.5}>
      <Path d="M12 5h.01M12 12h.01M12 19h.01" />
    </LineIcon>
  );
}
