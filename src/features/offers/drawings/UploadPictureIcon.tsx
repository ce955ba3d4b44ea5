import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A photo with an arrow that points up. */
export function UploadPictureIcon(props: SvgProps) {
  return (
    <Svg width={72} height={64} viewBox="0 0 72 64" fill="none" {...props}>
      <Rect x={4} y={6} width={56} height={44} rx={7} fill={COLORS.BLUE_LIGHT_80} />
      <Circle cx={20} cy={20} r={5} fill={COLORS.WHITE} />
      <Path d="M4 43l14-12 9 7 14-15 19 17v3a7 7 0 0 1-7 7H11a7 7 0 0 1-7-7Z" fill={COLORS.BLUE_LIGHT} />
      <Circle cx={56} cy={48} r={13} fill={COLORS.BLUE} stroke={COLORS.WHITE} strokeWidth={2.5} />
      <Path
        d="M56 54V42M51 47l5-5 5 5"
        stroke={COLORS.WHITE}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
