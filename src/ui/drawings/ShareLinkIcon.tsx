/*
 * Draws three joined circles through LinkRowIcon, which receives the two-tone props.
 */
import { Circle, Path } from '@/platform/svg';
import { LinkRowIcon } from './parts/LinkRowIcon';
import type { TwoToneProps } from './parts/twoTone';

export function ShareLinkIcon(props: TwoToneProps) {
  // The drawing is centred on (11, 11.5), unlike ShareIcon's (12, 12), so their coordinates can't
  // be swapped.
  return (
    <LinkRowIcon {...props}>
      <Circle cx={16.5} cy={5.25} r={2.5} />
      <Circle cx={5.5} cy={11.5} r={2.5} />
      <Circle cx={16.5} cy={17.75} r={2.5} />
      <Path d="M7.75 10.25l6.5-3.75M7.75 12.75l6.5 3.75" />
    </LinkRowIcon>
  );
}
