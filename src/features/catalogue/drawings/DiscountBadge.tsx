import { Circle, Polygon, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

const CORNERS = 32;
const STAR = Array.from({ length: CORNERS }, (_, corner) => {
  const radius = corner % 2 ? 50 : 58;
  const angle = (2 * Math.PI * corner) / CORNERS;
  return [60 + radius * Math.cos(angle), 60 + radius * Math.sin(angle)].join();
}).join(' ');

/** A yellow sticker with space for a number in the middle. */
export function DiscountBadge({ width = 120, height = 120, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 120 120" {...rest}>
      <Polygon
        points={STAR}
        fill={COLORS.YELLOW}
        stroke={COLORS.YELLOW}
        strokeWidth={3}
        strokeLinejoin="round"
      />
      <Circle
        cx={60}
        cy={60}
        r={44}
        fill="none"
        stroke={COLORS.PINK}
        strokeWidth={1.5}
        strokeDasharray="3 4"
      />
    </Svg>
  );
}
