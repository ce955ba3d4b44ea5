import { Circle, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { LineIcon } from './parts/LineIcon';

export interface ShareTargetIconProps extends SvgProps {
  /** The colour of the disc. With `none` there is no disc, and the sign fills the whole box. */
  background?: string;
}

/** The base of the icons of apps to share with: a 48 grid with the sign in its inner 30. */
export function ShareTargetIcon({ background = COLORS.BLUE, children, ...rest }: ShareTargetIconProps) {
  return (
    <LineIcon
      width={48}
      height={48}
      viewBox={background === 'none' ? '9 9 30 30' : '0 0 48 48'}
      color={COLORS.WHITE}
      strokeWidth={2.5}
      {...rest}
    >
      <Circle cx={24} cy={24} r={24} fill={background} stroke="none" />
      {children}
    </LineIcon>
  );
}
