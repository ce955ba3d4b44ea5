import { Circle, type SvgProps } from 'react-native-svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export interface ShareTargetIconProps extends SvgProps {
  /** The colour of the disc, or `none` for the bare sign, which then fills the whole box. */
  background?: string;
}

/** What the signs of the apps to share to have in common: a 48 grid with the sign in its inner 30. */
export function ShareTargetIcon({
  width = 48,
  height = 48,
  color = COLORS.WHITE,
  background = COLORS.BLUE,
  children,
  ...rest
}: ShareTargetIconProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox={background === 'none' ? '9 9 30 30' : '0 0 48 48'}
      fill="none"
      stroke={color}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    >
      <Circle cx={24} cy={24} r={24} fill={background} stroke="none" />
      {children}
    </Svg>
  );
}
