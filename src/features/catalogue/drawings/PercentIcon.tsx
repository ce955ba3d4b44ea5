import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

export function PercentIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M19 5 5 19" />
      <Circle cx={7} cy={7} r={2.75} />
      <Circle cx={17} cy={17} r={2.75} />
    </LineIcon>
  );
}
