import { Circle, Path } from '@/platform/svg';
import { LinkRowIcon } from './parts/LinkRowIcon';
import type { TwoToneProps } from './parts/twoTone';

export function ViewLinkIcon(props: TwoToneProps) {
  return (
    <LinkRowIcon {...props}>
      <Path d="M2.75 11.75c1.9-3.6 5.1-5.75 8.75-5.75s6.85 2.15 8.75 5.75c-1.9 3.6-5.1 5.75-8.75 5.75s-6.85-2.15-8.75-5.75Z" />
      <Circle cx={11.5} cy={11.75} r={2.6} />
    </LinkRowIcon>
  );
}
