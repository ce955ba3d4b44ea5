/*
 * Draws three dots on the ground of ShareTargetIcon. They lie 10 apart around the centre at 24,
 * and are filled with color while their stroke is turned off.
 */
import { Circle } from '@/platform/svg';
import { COLORS } from '../theme';
import { ShareTargetIcon, type ShareTargetIconProps } from './ShareTargetIcon';

export function OthersIcon({
  color = COLORS.WHITE,
  background = COLORS.BLUE,
  ...rest
}: ShareTargetIconProps) {
  return (
    <ShareTargetIcon color={color} background={background} {...rest}>
      <Circle cx={14} cy={24} r={3} fill={color} stroke="none" />
      <Circle cx={24} cy={24} r={3} fill={color} stroke="none" />
      <Circle cx={34} cy={24} r={3} fill={color} stroke="none" />
    </ShareTargetIcon>
  );
}
