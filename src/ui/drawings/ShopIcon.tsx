/*
 * Draws a shop with awning, walls and door as one outline through LineIcon.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function ShopIcon(props: SvgProps) {
  // Four arcs, each 4.5 wide, span the awning from 21 back to 3.
  return (
    <LineIcon {...props}>
      <Path d="M5.9 4h12.2c.55 0 1 .3 1.2.8L21 9.1a2.25 2.25 0 0 1-4.5.15 2.25 2.25 0 0 1-4.5 0 2.25 2.25 0 0 1-4.5 0A2.25 2.25 0 0 1 3 9.1l1.7-4.3c.2-.5.65-.8 1.2-.8ZM4.75 11.4v6.6a2 2 0 0 0 2 2h10.5a2 2 0 0 0 2-2v-6.6M9.75 20v-4a1.5 1.5 0 0 1 1.5-1.5h1.5a1.5 1.5 0 0 1 1.5 1.5v4" />
    </LineIcon>
  );
}
