import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A closed box. */
export function ArchivePicture({ width = 72, height = 72, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 72 72" {...rest}>
      <Circle cx={36} cy={36} r={36} fill={COLORS.BLUE_LIGHTER} />
      <Path d="M19 29h34v21a4 4 0 0 1-4 4H23a4 4 0 0 1-4-4V29Z" fill={COLORS.BLUE_LIGHT} />
      <Rect x={15} y={19} width={42} height={12} rx={3} fill={COLORS.BLUE} />
      <Rect x={29} y={36} width={14} height={5} rx={2.5} fill={COLORS.WHITE} />
    </Svg>
  );
}
