/*
 * Draws an outlined plane through LineIcon, 25 by 24 by default.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { LineIcon } from './parts/LineIcon';

/** A paper plane. */
export function SendIcon({ stroke = COLORS.WHITE, ...props }: SvgProps) {
  // `stroke` is taken out of the props and handed on as `color`.
  return (
    <LineIcon width={25} height={24} color={stroke} {...props}>
      <Path d="M20.6 4.2a.6.6 0 0 0-.8-.75L3.6 9.3a.7.7 0 0 0-.05 1.3l6.6 3.1 3.3 6.75a.7.7 0 0 0 1.3-.1L20.6 4.2ZM10.3 13.6l4.2-4.2" />
    </LineIcon>
  );
}
