import { G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { KIROVO_LETTERS } from './parts/letters';
import { Svg } from './parts/Svg';

/** The name of the brand beside a shopping bag, on a ground of its own: it can be read over any picture. */
export function KirovoBadge({ width = 100, height = 30, color = COLORS.BLUE, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 100 30" fill="none" {...rest}>
      <Rect width={100} height={30} rx={15} fill={COLORS.WHITE} />
      <Path d="M11 12h12l1 10.5a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 10 22.5L11 12Z" fill={COLORS.PINK} />
      <Path d="M14 14.5V10a3 3 0 0 1 6 0v4.5" stroke={color} strokeWidth={1.8} strokeLinecap="round" />
      <G transform="translate(30 7.3) scale(0.35)">
        <Path
          d={KIROVO_LETTERS}
          stroke={color}
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
