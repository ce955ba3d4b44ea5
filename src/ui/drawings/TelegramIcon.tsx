/*
 * Draws a paper plane on the disc of ShareTargetIcon, in its 48 grid.
 */
import { Path } from '@/platform/svg';
import { COLORS } from '../theme';
import { ShareTargetIcon, type ShareTargetIconProps } from './ShareTargetIcon';

export function TelegramIcon({
  color = COLORS.WHITE,
  background = '#2ba3dd',
  ...rest
}: ShareTargetIconProps) {
  // The fold takes the colour of the disc and so looks cut out of the plane. With `none` there is
  // no disc colour to match, and a light grey takes its place.
  return (
    <ShareTargetIcon color={color} background={background} {...rest}>
      <Path
        d="M34.1 12.9 11.9 21.6c-1.5.6-1.45 2.2.05 2.65l5.6 1.7 2.25 7.05c.35 1.1 1.7 1.4 2.5.55l3.05-3.2 5.6 4.1c1 .75 2.45.2 2.7-1.05L37 14.95c.3-1.5-1.3-2.65-2.9-2.05Z"
        fill={color}
        stroke="none"
      />
      <Path
        d="M19.6 26.2 30.5 18.4l-8.3 9.2-.35 4.1-2.25-5.5Z"
        fill={background === 'none' ? COLORS.GREY_LIGHT : background}
        stroke="none"
      />
    </ShareTargetIcon>
  );
}
