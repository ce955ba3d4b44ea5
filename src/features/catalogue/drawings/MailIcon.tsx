import { Path, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

export function MailIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Rect x={3} y={5.25} width={18} height={13.5} rx={2.5} />
      <Path d="m3.75 7.5 8.25 6 8.25-6" />
    </LineIcon>
  );
}
