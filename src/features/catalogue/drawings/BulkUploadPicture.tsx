import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A spreadsheet with an upload arrow. */
export function BulkUploadPicture({ width = 70, height = 70, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 70 70" fill="none" strokeLinejoin="round" {...rest}>
      <Rect x={15} y={12} width={36} height={44} rx={4} fill={COLORS.WHITE} />
      <Path d="M15 16a4 4 0 0 1 4-4h28a4 4 0 0 1 4 4v7H15v-7Z" fill={COLORS.GREEN_DARK} />
      <Path d="M15 31h36M15 39h36M15 47h36M27 23v33M39 23v33" stroke={COLORS.GREEN_LIGHT} strokeWidth={1.5} />
      <Rect x={15} y={12} width={36} height={44} rx={4} stroke={COLORS.GREEN_DARK_1} strokeWidth={2} />
      <Circle cx={49} cy={48} r={12} fill={COLORS.BLUE} stroke={COLORS.WHITE} strokeWidth={2} />
      <Path
        d="M49 54V43m-4.5 4 4.5-4.5 4.5 4.5"
        stroke={COLORS.WHITE}
        strokeWidth={2.2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
