import { Path, Rect, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A present with a bow. */
export function GiftIcon(props: SvgProps) {
  return (
    <Svg width={72} height={72} viewBox="0 0 72 72" fill="none" {...props}>
      <Path
        d="M36 25c-9 0-16-3.5-14-9s12-2 14 9ZM36 25c9 0 16-3.5 14-9s-12-2-14 9Z"
        stroke={COLORS.PINK_LIGHT}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Rect x={17} y={32} width={38} height={28} rx={3} fill="#f2bd1a" />
      <Rect x={13} y={24} width={46} height={12} rx={3} fill={COLORS.YELLOW_DARK} />
      <Path d="M36 24v36" stroke={COLORS.PINK} strokeWidth={7} />
    </Svg>
  );
}
