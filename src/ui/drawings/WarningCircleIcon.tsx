import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function WarningCircleIcon(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Circle cx={12} cy={12} r={11} fill={COLORS.RED_NEW} />
      <Path d="M12 6.5v6.75" stroke={COLORS.WHITE} strokeWidth={2.25} strokeLinecap="round" />
      <Circle cx={12} cy={17} r={1.4} fill={COLORS.WHITE} />
    </Svg>
  );
}
