import { Circle, Path, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

export function BrowseIcon({ width = 24, height = 24, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...rest}>
      <Circle cx={12} cy={12} r={12} fill={COLORS.BLUE_LIGHT} />
      <Path
        d="M7 8h.01M7 12h.01M7 16h.01M10.5 8H17M10.5 12H17M10.5 16H17"
        stroke={COLORS.WHITE}
        strokeWidth={1.9}
        strokeLinecap="round"
      />
    </Svg>
  );
}
