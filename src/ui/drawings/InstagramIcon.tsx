/*
 * Draws a rounded square with a lens in it on the ground that ShareTargetIcon gives. The small dot
 * is filled with color and drops its stroke, so its radius stays 1.6.
 */
import { Circle, Rect } from '@/platform/svg';
import { COLORS } from '../theme';
import { ShareTargetIcon, type ShareTargetIconProps } from './ShareTargetIcon';

export function InstagramIcon({
  color = COLORS.WHITE,
  background = '#d62f78',
  ...rest
}: ShareTargetIconProps) {
  return (
    <ShareTargetIcon color={color} background={background} {...rest}>
      <Rect x={12} y={12} width={24} height={24} rx={7} />
      <Circle cx={24} cy={24} r={5.6} />
      <Circle cx={30.7} cy={17.3} r={1.6} fill={color} stroke="none" />
    </ShareTargetIcon>
  );
}
