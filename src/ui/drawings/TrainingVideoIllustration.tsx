/*
 * Draws a trainer who points at a board with a rising line, in yellow and blue over faint rays.
 */
import { Circle, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/**
 * Eight wedges around (34, 28), one every 45 degrees and about 23 degrees wide. They reach 110
 * units out, past the farthest corner of the 90 grid, so their ends don't show.
 */
const RAYS =
  'M34 28L34 -82 77 -73ZM34 28L112 -50 136 -13ZM34 28L144 28 135 71ZM34 28L112 106 75 130ZM34 28L34 138 -9 129ZM34 28L-44 106 -68 69ZM34 28L-76 28 -67 -15ZM34 28L-44 -50 -7 -74Z';

/** A trainer before a board whose line goes up. */
export function TrainingVideoIllustration(props: SvgProps) {
  // The arm is drawn twice, blue at 10 and then yellow at 5, which leaves an outline of 2.5 on
  // each side and sets it off from the board. Head and body take the group's blue stroke of 3. The
  // body runs to y 92, so its lower edge falls outside the picture.
  return (
    <Svg width={90} height={90} viewBox="0 0 90 90" fill="none" {...props}>
      <Rect width={90} height={90} fill={COLORS.BLUE} />
      <Path d={RAYS} fill={COLORS.WHITE} fillOpacity={0.07} />
      <Path d="M20 61l-6 17M46 61l6 17" stroke={COLORS.YELLOW} strokeWidth={3} strokeLinecap="round" />
      <Rect
        x={8}
        y={20}
        width={50}
        height={40}
        rx={3}
        fill={COLORS.BLUE}
        stroke={COLORS.YELLOW}
        strokeWidth={4}
      />
      <Path
        d="M16 50l9-9 7 6 14-17M37.5 29H47v9.5"
        stroke={COLORS.YELLOW}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G stroke={COLORS.BLUE} strokeWidth={3}>
        <Path d="M63 62 53 46" strokeWidth={10} strokeLinecap="round" />
        <Path d="M63 62 53 46" stroke={COLORS.YELLOW} strokeWidth={5} strokeLinecap="round" />
        <Circle cx={70.5} cy={37} r={9} fill={COLORS.YELLOW} />
        <Path d="M56 92V66c0-9 6-15.5 14.5-15.5S85 57 85 66v26H56Z" fill={COLORS.YELLOW} />
      </G>
      <Path d="M70.5 51l-4 7 4 13 4-13-4-7Z" fill={COLORS.BLUE} />
      <Path d="M64 90V73M77 90V73" stroke={COLORS.BLUE} strokeWidth={1.75} strokeLinecap="round" />
    </Svg>
  );
}
