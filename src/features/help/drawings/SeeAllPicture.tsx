import { G, Path, Rect } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

const COLUMNS = [-30, 42, 114];
const ROWS = [-40, 56, 152, 248];

/** Rows of video tiles that are cut off at the edges. */
export function SeeAllPicture() {
  return (
    <Svg width={144} height={300} viewBox="0 0 144 300">
      <Rect width={144} height={300} fill={COLORS.BLUE} />
      {COLUMNS.flatMap((x, column) =>
        ROWS.map((y) => (
          <G key={`${x} ${y}`} transform={`translate(${x} ${y + (column % 2) * 48})`}>
            <Rect width={60} height={84} rx={6} fill={COLORS.BLUE_LIGHT} opacity={0.55} />
            <Path d="M23 26v22l19-11Z" fill={column % 2 ? COLORS.YELLOW : COLORS.BLUE_LIGHTER} />
            <Path d="M10 68h40M10 75h24" stroke={COLORS.BLUE_LIGHTER} strokeWidth={3} opacity={0.6} />
          </G>
        )),
      )}
    </Svg>
  );
}
