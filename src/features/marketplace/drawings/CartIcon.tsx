import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

export function CartIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M2.5 4h2.8l2.4 11.5h10.6L20.5 7.5H6" />
      <Circle cx={9} cy={19.5} r={1.25} />
      <Circle cx={17} cy={19.5} r={1.25} />
    </LineIcon>
  );
}
