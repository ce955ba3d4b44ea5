import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A crown, after the texts that invite a shop to become a premium store. */
export function UnlockPremiumIcon({ width = 20, height = 16, color = COLORS.BLUE, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 20 16" fill={color} {...rest}>
      <Path d="M1.95 3.1c-.75-.5-1.7.2-1.5 1.05l1.75 7.1c.1.45.5.75.95.75h13.7c.45 0 .85-.3.95-.75l1.75-7.1c.2-.85-.75-1.55-1.5-1.05L14.6 5.4 10.85.95a1.1 1.1 0 0 0-1.7 0L5.4 5.4 1.95 3.1Z" />
      <Path d="M3.5 13.5h13c.55 0 1 .45 1 1s-.45 1-1 1h-13c-.55 0-1-.45-1-1s.45-1 1-1Z" />
    </Svg>
  );
}
