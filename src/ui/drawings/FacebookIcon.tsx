/*
 * Places a solid letter on ShareTargetIcon's background. `color` is taken out of the props because
 * both the wrapper and the letter need it; the letter is filled, without a stroke.
 */
import { Path } from '@/platform/svg';
import { COLORS } from '../theme';
import { ShareTargetIcon, type ShareTargetIconProps } from './ShareTargetIcon';

export function FacebookIcon({
  color = COLORS.WHITE,
  background = COLORS.BLUE_FB,
  ...rest
}: ShareTargetIconProps) {
  return (
    <ShareTargetIcon color={color} background={background} {...rest}>
      <Path
        d="M25.4 37.5V25.9h4l.75-4.6H25.4v-2.7c0-1.5.75-2.6 2.7-2.6h2.2v-4.1c-.9-.2-2.2-.4-3.5-.4-4 0-6.2 2.4-6.2 6.6v3.2h-4.2v4.6h4.2v11.6h4.8Z"
        fill={color}
        stroke="none"
      />
    </ShareTargetIcon>
  );
}
