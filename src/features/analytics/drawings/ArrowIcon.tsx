import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

export function ArrowIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M4.5 12h15M13.5 6l6 6-6 6" />
    </LineIcon>
  );
}
