import { Circle, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A clipboard with an empty chart, under a magnifying glass. */
export function NoDataIllustration(props: SvgProps) {
  return (
    <Svg width={98} height={148} viewBox="0 0 98 148" fill="none" {...props}>
      <Rect x={14} y={140} width={70} height={6} rx={3} fill={COLORS.BLUE_LIGHT_80} />
      <Rect x={4} y={14} width={80} height={110} rx={9} fill={COLORS.BLUE_LIGHT} />
      <Rect x={10} y={21} width={68} height={97} rx={4} fill={COLORS.WHITE} />
      <Path d="M28 26v-9a4 4 0 0 1 4-4h4a8 8 0 0 1 16 0h4a4 4 0 0 1 4 4v9H28Z" fill={COLORS.BLUE} />
      <G strokeLinecap="round" strokeLinejoin="round">
        <Path d="M19 37h34M19 45h20" stroke={COLORS.BLUE_LIGHT_80} strokeWidth={4} />
        <Path
          d="M22 92V76h10v16M38 92V66h10v26M54 92V54h10v38"
          stroke={COLORS.BLUE_LIGHT}
          strokeWidth={1.5}
          strokeDasharray="3 4"
        />
        <Path d="M17 92h54" stroke={COLORS.BLUE} strokeWidth={2} />
        <Path d="M81 119l12 13" stroke={COLORS.BLUE} strokeWidth={7} />
        <Circle cx={68} cy={105} r={18} fill={COLORS.PINK_LIGHTER} stroke={COLORS.BLUE} strokeWidth={4} />
        <Path
          d="M63 101a5 5 0 1 1 7.5 4.3c-1.7 1-2.5 1.7-2.5 3.2M68 114h.01"
          stroke={COLORS.PINK}
          strokeWidth={3}
        />
      </G>
    </Svg>
  );
}
