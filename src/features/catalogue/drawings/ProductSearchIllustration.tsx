import { Circle, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** Groceries and a magnifying glass, in one colour. */
export function ProductSearchIllustration({ color = COLORS.GREY, ...rest }: SvgProps) {
  return (
    <Svg width={120} height={120} viewBox="0 0 120 120" fill="none" {...rest}>
      <Circle cx={60} cy={60} r={56} fill={color} fillOpacity={0.14} />
      <G stroke={color} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" fill={COLORS.WHITE}>
        <Path d="M25 28h9v9l5 9v34H20V46l5-9v-9ZM20 55h19M20 68h19" />
        <Rect x={45} y={22} width={28} height={58} rx={3} />
        <Path d="M52 32h14M52 39h9M81 42h18l2 38H79l2-38ZM80 36h20v6H80v-6ZM12 80h96" />
        <Circle cx={68} cy={72} r={20} strokeWidth={4} />
        <Path d="M56 70a12 12 0 0 1 10-10" />
        <Path d="M83 87l15 15" strokeWidth={8} />
      </G>
    </Svg>
  );
}
