import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

export function MegaphoneIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M4.5 9H9l8-4.5v14L9 14H4.5a1.5 1.5 0 0 1-1.5-1.5v-2A1.5 1.5 0 0 1 4.5 9ZM9 9v5M6 14l1.3 5.5h2.7L9 14M20 9.25a3.5 3.5 0 0 1 0 4.5" />
    </LineIcon>
  );
}
