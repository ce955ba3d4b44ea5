/*
 * Draws a circular arrow through LineIcon, 11 by 11 by default.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function RepeatCustomerTagIcon(props: SvgProps) {
  // The stroke of 2.75 keeps the lines visible at this small size.
  return (
    <LineIcon width={11} height={11} strokeWidth={2.75} {...props}>
      <Path d="M21 12a9 9 0 1 1-2.65-6.35L21 8.25M21.25 2.5v5.9h-5.9" />
    </LineIcon>
  );
}
