import { Path } from '@/platform/svg';
import { COLORS } from '../theme';
import { ShareTargetIcon, type ShareTargetIconProps } from './ShareTargetIcon';

export function WhatsAppIcon({
  color = COLORS.WHITE,
  background = '#25d366',
  ...rest
}: ShareTargetIconProps) {
  return (
    <ShareTargetIcon color={color} background={background} {...rest}>
      <Path d="M24.2 11.5a12.4 12.4 0 1 1-5.9 23.3l-6.2 1.75c-.4.1-.75-.25-.65-.65l1.8-6A12.4 12.4 0 0 1 24.2 11.5Z" />
      <Path
        d="M20.9 17.6c-.3-.65-1-1-1.65-.8-1.4.4-2.35 1.75-2.2 3.2.45 5.5 5.55 10.6 11.05 11.05 1.45.15 2.8-.8 3.2-2.2.2-.65-.15-1.35-.8-1.65l-2.3-1.05c-.5-.25-1.1-.1-1.5.35l-.85 1a9.6 9.6 0 0 1-5.2-5.2l1-.85c.45-.4.6-1 .35-1.5l-1.1-2.35Z"
        fill={color}
        stroke="none"
      />
    </ShareTargetIcon>
  );
}
