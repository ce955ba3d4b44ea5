import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A bottle and a packet, tied together. */
export function ComboIcon(props: SvgProps) {
  return (
    <Svg width={72} height={72} viewBox="0 0 72 72" fill="none" {...props}>
      <Path
        d="M20 16h9v6c0 3.5 6 5 6 11v23a4 4 0 0 1-4 4H18a4 4 0 0 1-4-4V33c0-6 6-7.5 6-11v-6Z"
        fill={COLORS.PINK_LIGHT}
      />
      <Rect x={18.5} y={11} width={12} height={7} rx={2} fill={COLORS.BLUE} />
      <Path d="M36 20h23l-2 5 2 31a4 4 0 0 1-4 4H40a4 4 0 0 1-4-4l2-31-2-5Z" fill={COLORS.BLUE_LIGHT} />
      <Path d="M38 25h19" stroke={COLORS.BLUE} strokeWidth={2} />
      <Rect x={13} y={39} width={46.5} height={10} rx={1.5} fill={COLORS.YELLOW_DARK} />
      <Circle cx={36} cy={44} r={8} fill={COLORS.GREEN_DARK} />
      <Path d="M36 40v8M32 44h8" stroke={COLORS.WHITE} strokeWidth={2.25} strokeLinecap="round" />
    </Svg>
  );
}
