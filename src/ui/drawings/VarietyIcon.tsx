import { Path } from '@/platform/svg';
import { DiscIcon } from './parts/DiscIcon';
import type { TwoToneProps } from './parts/twoTone';

/** A full shopping basket. */
export function VarietyIcon(props: TwoToneProps) {
  return (
    <DiscIcon {...props}>
      <Path d="M2.75 10.5h18.5l-1.7 8.1a1.75 1.75 0 0 1-1.7 1.4H6.15a1.75 1.75 0 0 1-1.7-1.4L2.75 10.5ZM9 14v2.75M12 14v2.75M15 14v2.75" />
      <Path d="M5.5 10.5V6.25c0-.7.550-1.25 1.25-1.25h1.5c.7 0 1.25.550 1.25 1.25v4.25M9.5 8a3.2 3.2 0 0 1 5.75-.5M14.5 10.5l2.75-6.75M17 10.5l2.5-4.25M17.25 3.75l1.75-.75M10.75 3.25h1.5" />
    </DiscIcon>
  );
}
