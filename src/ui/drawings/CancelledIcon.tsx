/*
 * Draws a bag outline with a cross centred at (18, 23). Red, the size and the stroke width are
 * defaults, since the caller's props are spread after them.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { LineIcon } from './parts/LineIcon';

/** A shopping bag with a cross. */
export function CancelledIcon(props: SvgProps) {
  return (
    <LineIcon width={36} height={36} viewBox="0 0 36 36" color={COLORS.RED} strokeWidth={2.75} {...props}>
      <Path d="M9.4 11h17.2c1.3 0 2.4 1 2.5 2.3l1.2 15.5a3 3 0 0 1-3 3.2H8.7a3 3 0 0 1-3-3.2l1.2-15.5C7 12 8.1 11 9.4 11ZM12 14.5V10a6 6 0 0 1 12 0v4.5M14.25 19.25l7.5 7.5M21.75 19.25l-7.5 7.5" />
    </LineIcon>
  );
}
