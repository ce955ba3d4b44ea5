/*
 * Draws two chain links through LinkRowIcon. The second path is the first turned half around the
 * point (11, 11.5).
 */
import { Path } from '@/platform/svg';
import { LinkRowIcon } from './parts/LinkRowIcon';
import type { TwoToneProps } from './parts/twoTone';

export function CopyLinkIcon(props: TwoToneProps) {
  return (
    <LinkRowIcon {...props}>
      <Path d="M9.9 13.1a4 4 0 0 0 5.65 0l3.1-3.1a4 4 0 0 0-5.65-5.65l-1.1 1.1" />
      <Path d="M12.1 9.9a4 4 0 0 0-5.65 0l-3.1 3.1A4 4 0 0 0 9 18.65l1.1-1.1" />
    </LinkRowIcon>
  );
}
