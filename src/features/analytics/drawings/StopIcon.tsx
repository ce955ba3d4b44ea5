import { Circle, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

export function StopIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Circle cx={12} cy={12} r={9.5} />
      <Rect x={9} y={9} width={6} height={6} rx={0.75} fill={props.color} />
    </LineIcon>
  );
}
