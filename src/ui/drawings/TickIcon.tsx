/*
 * Draws a tick through LineIcon, which receives all the props.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function TickIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M5 12.75l4.5 4.5L19 7.25" />
    </LineIcon>
  );
}
