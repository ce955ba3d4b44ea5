/*
 * Draws a clipboard with two ticked rows and a grey third one, then a pencil that points at the
 * last row.
 */
import { G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A form on a clipboard, half filled in. */
export function ImportantDetailsIllustration(props: SvgProps) {
  // The pencil is drawn lying along the x axis with its tip at (0, 0). Rotation leaves that point
  // alone, so the translation alone puts the tip at (47, 61). The pink body starts at 8, one unit
  // inside the tip.
  return (
    <Svg width={82} height={82} viewBox="0 0 82 82" fill="none" {...props}>
      <Rect x={14} y={9} width={52} height={68} rx={7} fill={COLORS.BLUE} />
      <Rect x={20} y={16} width={40} height={55} rx={3} fill={COLORS.WHITE} />
      <Rect x={28} y={4} width={24} height={14} rx={5} fill={COLORS.YELLOW} />
      <Path
        d="M25.5 29.500l3 3 5.5-6M25.5 43.500l3 3 5.5-6"
        stroke={COLORS.GREEN_DARK}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M40 30h14M40 44h10" stroke={COLORS.BLUE_LIGHT} strokeWidth={4} strokeLinecap="round" />
      <Path d="M27 58h7M40 58h8" stroke={COLORS.GREY_LIGHT} strokeWidth={4} strokeLinecap="round" />
      <G transform="translate(47 61) rotate(-42)">
        <Path d="M0 0l9-5.500v11L0 0Z" fill={COLORS.BLUE_LIGHT} />
        <Path d="M8-5.500h22v11H8z" fill={COLORS.PINK} />
        <Path d="M30-5.500h4a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3h-4v-11Z" fill={COLORS.YELLOW} />
      </G>
    </Svg>
  );
}
