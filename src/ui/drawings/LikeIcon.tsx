/*
 * Draws a raised thumb with LineIcon. The fill stands after the spread, so isFilled decides it
 * over a fill from the caller.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function LikeIcon({ isFilled = false, ...props }: SvgProps & { isFilled?: boolean }) {
  return (
    <LineIcon {...props} fill={isFilled ? props.color : 'none'}>
      <Path d="M3.5 10.5h3v9h-3ZM9.5 10.5 13 3.5c1.7 0 2.5 1.3 2.2 2.8L14.6 9.5h4.2a2 2 0 0 1 1.95 2.45l-1.4 6A2 2 0 0 1 17.4 19.5H9.5Z" />
    </LineIcon>
  );
}
