/*
 * Draws one level line with LineIcon, the same bar PlusIcon has.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function MinusIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M5 12h14" />
    </LineIcon>
  );
}
