import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

export function CircledArrowIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Circle cx={12} cy={12} r={9.5} />
      <Path d="M7.75 12h8.5M12.75 8.5l3.5 3.5-3.5 3.5" />
    </LineIcon>
  );
}
